import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Image } from '@/device/image';
import { cdnUrl } from '@/foundation/config';
import { Icon } from '@/foundation/icons';
import { normalize, radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';
import { IconButton } from '../buttons/IconButton';
import { Checkbox } from '../fields/Checkbox';
import { accountLabel, AccountPicture, type ShownAccount } from './AccountPicture';

const PICTURE_SIZE = 30;

interface AccountOptionItemProps {
  /** An account, or with `accounts` a group. */
  account: ShownAccount & { accounts?: readonly unknown[] };
  /** In place of the account's name. */
  text?: string;
  isSelected?: boolean;
  /** Makes the row a check box. Leave it out in a menu, whose row takes the press. */
  handleSelection?: PressHandler;
  showCheckbox?: boolean;
  hasVerified?: boolean;
  hasDelete?: boolean;
  onDeletePress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function AccountOptionItem(props: AccountOptionItemProps) {
  const { account, isSelected = false, handleSelection, showCheckbox = true, hasVerified, hasDelete } = props;
  const { translate } = useTranslation();
  const styles = useStyles();
  const name = props.text ?? account.name;
  const label = accountLabel({ account: { ...account, name } }, translate);

  const content = (
    <>
      {account.accounts ? (
        <View style={styles.group}>
          <Icon name="layers" size={17} color="link" />
        </View>
      ) : (
        <AccountPicture isCaptioned account={account} size={PICTURE_SIZE} />
      )}
      <View style={styles.words}>
        <Text variant="tags" numberOfLines={2} style={[styles.name, props.textStyle]}>
          {name}
        </Text>
        {hasVerified && account.verified ? (
          <Image source={cdnUrl(account.verified)} alt={translate(AppStrings.APP_VERIFIED)} style={styles.verified} />
        ) : null}
      </View>
      {showCheckbox && <Checkbox isChecked={isSelected} />}
    </>
  );

  return (
    <View style={[styles.row, props.style]}>
      {showCheckbox && handleSelection ? (
        <Touchable
          role="checkbox"
          aria-label={label}
          aria-checked={isSelected}
          onPress={handleSelection}
          style={styles.main}
        >
          {content}
        </Touchable>
      ) : (
        <View style={styles.main}>{content}</View>
      )}
      {hasDelete && (
        <IconButton
          icon="trash"
          size={20}
          color="textMuted"
          label={translate(AppStrings.APP_REMOVE_NAME, { name })}
          onPress={props.onDeletePress}
        />
      )}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  main: {
    flex: 1,
    minHeight: TAP_TARGET,
    paddingVertical: spacing.sm,
    borderRadius: radii.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  group: {
    width: normalize(PICTURE_SIZE),
    height: normalize(PICTURE_SIZE),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primarySoft,
  },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flexShrink: 1 },
  verified: { width: normalize(12), height: normalize(12) },
}));
