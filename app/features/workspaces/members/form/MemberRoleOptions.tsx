import { StyleSheet } from 'react-native';
import type { MemberRights, Role } from '@/foundation/records';
import { roleOptions } from '@/foundation/tables/roles';
import { spacing } from '@/foundation/theme';
import { Card, CheckboxWithText } from '@/kit';

interface Props {
  role: Role;
  selectedOptions: readonly (keyof MemberRights)[];
  onToggle: (key: keyof MemberRights) => void;
}

export function MemberRoleOptions({ role, selectedOptions, onToggle }: Props) {
  return (
    <Card kind="quiet" style={styles.box}>
      {roleOptions[role].map(({ key, text }) => (
        <CheckboxWithText key={key} text={text} checked={selectedOptions.includes(key)} onPress={() => onToggle(key)} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ box: { paddingVertical: spacing.sm, gap: spacing.xs } });
