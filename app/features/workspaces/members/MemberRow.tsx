import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { MemberUser } from '@/foundation/records';
import { rolesTranslated } from '@/foundation/tables/roles';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Avatar, Text, Touchable } from '@/kit';

interface Props {
  user: MemberUser;
  /** Makes the whole row a menu button. The owner has no menu. */
  onSettingsPress?: () => void;
}

export function MemberRow({ user, onSettingsPress }: Props) {
  const { translate } = useTranslation();
  const name = user.name || user.email;

  const content = (
    <>
      <Avatar name={name} picture={user.picture} size={36} />
      <View style={sharedStyles.fill}>
        <Text variant="tags" numberOfLines={1}>
          {name}
        </Text>
        <Text variant="caption">
          {translate(rolesTranslated[user.role])}
          {user.pending_invitation && (
            <Text variant="caption" color="warningText">
              {translate(AppStrings.MEMBERS_PENDING_INVITATION)}
            </Text>
          )}
        </Text>
      </View>
    </>
  );

  return onSettingsPress ? (
    <Touchable aria-haspopup="dialog" feedback="highlight" onPress={onSettingsPress} style={styles.row}>
      {content}
      <Icon name="ellipsisVertical" size={18} color="placeholder" />
    </Touchable>
  ) : (
    <View accessible style={styles.row}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
});
