import { View } from 'react-native';
import appLogo from '@/assets/images/app/favicon.png';
import { Image } from '@/device/image';
import { externalLinks } from '@/foundation/config';
import { Icon } from '@/foundation/icons';
import { accountPicture } from '@/foundation/rules/accounts';
import { normalize, radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { AccountOptionItem, ContextMenu, ContextMenuList, Indicator, openLink, Text, Touchable } from '@/kit';
import type { MarkedAccount } from '../../slices/socials';
import type { OfferRow } from '../offer';

export interface NewAccountProps {
  row: OfferRow;
  progress: 'adding' | 'added' | undefined;
  onAdd: (row: OfferRow, owner?: MarkedAccount) => Promise<void>;
}

/** The right side of an offered account's row: its state, or the control for the next step. */
export function NewAccountControl({ row, progress, onAdd }: NewAccountProps) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const { account, owners } = row;
  const labelOf = (action: TextKey) => `${translate(action)}: ${account.name}`;

  if (progress === 'adding') return <Indicator size={22} style={styles.spinner} />;

  if (account.linked || progress === 'added') {
    return (
      <View style={styles.line}>
        <Icon name="check" size={18} color="successText" strokeWidth={2.4} />
        <Text variant="tags" color="successText">
          {translate(AppStrings.DRAWER_CONNECTED)}
        </Text>
      </View>
    );
  }

  if (owners && account.type === 'fb_group' && !account.installed) {
    return (
      <Touchable
        role="link"
        aria-label={labelOf(AppStrings.DRAWER_INSTALL_KAVORI)}
        onPress={() => openLink(externalLinks.installKavori(account.social_id))}
        style={styles.line}
      >
        <Image source={appLogo} alt="" style={styles.logo} />
        <Text variant="tags" color="link">
          {translate(AppStrings.DRAWER_INSTALL_KAVORI)}
        </Text>
      </Touchable>
    );
  }

  const label = labelOf(AppStrings.DRAWER_CONNECT);
  const face = (
    <View style={styles.pill}>
      <Text variant="tags" color="link">
        {translate(AppStrings.DRAWER_CONNECT)}
      </Text>
    </View>
  );

  if (!owners) {
    return (
      <Touchable aria-label={label} onPress={() => onAdd(row)} style={styles.line}>
        {face}
      </Touchable>
    );
  }

  return (
    <ContextMenu label={label} trigger={face}>
      <ContextMenuList
        header={
          <Text variant="caption" style={styles.menuTitle}>
            {translate(AppStrings.DRAWER_POST_AS)}
          </Text>
        }
        items={owners}
        renderItem={owner => (
          <AccountOptionItem account={{ name: owner.name, picture: accountPicture(owner) }} showCheckbox={false} />
        )}
        onSelect={owner => void onAdd(row, owner)}
      />
    </ContextMenu>
  );
}

const useStyles = themedStyles(colors => ({
  line: { minHeight: TAP_TARGET, flexDirection: 'row', alignItems: 'center', gap: spacing.xs + spacing.xxs },
  spinner: { width: normalize(96) },
  logo: { width: normalize(20), height: normalize(20) },
  pill: {
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.round,
    backgroundColor: colors.primarySoft,
  },
  menuTitle: { paddingHorizontal: spacing.md, paddingTop: spacing.sm, paddingBottom: spacing.xs },
}));
