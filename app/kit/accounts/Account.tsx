import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FONT_BOLD, normalize, radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';
import { AccountName } from './AccountName';
import { accountLabel, AccountPicture, type AccountPictureProps, type ShownAccount } from './AccountPicture';

interface AccountProps<Item extends ShownAccount> extends AccountPictureProps {
  account: Item | null | undefined;
  /** Needs `selectable`. Not called for an account that is locked for the user, unless it is selected. */
  onPress?: PressHandler;
  showName?: boolean;
  removable?: boolean;
  onRemove?: (account: Item) => void;
  style?: StyleProp<ViewStyle>;
}

/** A social account's picture with its network's badge. */
export function Account<Item extends ShownAccount>(props: AccountProps<Item>) {
  const { account, selectable, selected = false, isDisabled, onPress, showName, removable, onRemove, style } = props;
  const { translate } = useTranslation();
  const isUsable = selected || !account?.locked || account.permissions?.can_access === true;

  const content = (
    <>
      <AccountPicture isCaptioned={showName} {...props} />
      {showName && (
        <AccountName variant="socialNames" align="center" style={styles.name}>
          {account?.name}
        </AccountName>
      )}
    </>
  );

  return (
    <View style={[styles.block, style]}>
      {selectable ? (
        <Touchable
          role="checkbox"
          aria-label={accountLabel(props, translate)}
          aria-checked={selected}
          disabled={isDisabled || !isUsable}
          onPress={onPress}
          style={styles.target}
        >
          {content}
        </Touchable>
      ) : (
        content
      )}
      {removable && account && (
        <Touchable
          aria-label={translate(AppStrings.APP_REMOVE_NAME, { name: account.name })}
          onPress={() => onRemove?.(account)}
          style={styles.target}
        >
          <Text variant="info" color="link" numberOfLines={1} style={FONT_BOLD}>
            {translate(AppStrings.PLACEHOLDERS_REMOVE)}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  target: {
    minWidth: TAP_TARGET,
    minHeight: TAP_TARGET,
    borderRadius: radii.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { width: normalize(58), marginTop: spacing.xs + spacing.xxs },
});
