import { StyleSheet, View } from 'react-native';
import type { Role } from '@/foundation/records';
import { rolesTranslated } from '@/foundation/tables/roles';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Radio, SectionHead } from '@/kit';
import { assignableRoles } from '../rights';

interface Props {
  currentUserRole: Role | undefined;
  selectedRole: Role | undefined;
  onSelectRole: (role: Role) => void;
}

export function MemberRoleSelection({ currentUserRole, selectedRole, onSelectRole }: Props) {
  const { translate } = useTranslation();
  const title = translate(AppStrings.MEMBERS_SELECT_ROLE);

  return (
    <View style={styles.section}>
      <SectionHead
        small
        title={AppStrings.MEMBERS_SELECT_ROLE}
        description={AppStrings.MEMBERS_SELECT_ROLE_DESCRIPTION}
      />
      <View role="radiogroup" aria-label={title} style={styles.roles}>
        {assignableRoles(currentUserRole).map(role => (
          <Radio
            key={role}
            isPill
            text={rolesTranslated[role]}
            isChecked={role === selectedRole}
            onPress={() => onSelectRole(role)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: spacing.sm, gap: spacing.md },
  roles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
