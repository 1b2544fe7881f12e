import { View } from 'react-native';
import type { MemberRights, Role } from '@/foundation/records';
import { roleOptions } from '@/foundation/tables/roles';
import { radii, spacing, themedStyles } from '@/foundation/theme';
import { CheckboxWithText } from '@/kit';

interface Props {
  role: Role;
  selectedOptions: readonly (keyof MemberRights)[];
  onToggle: (key: keyof MemberRights) => void;
}

export function MemberRoleOptions({ role, selectedOptions, onToggle }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      {roleOptions[role].map(({ key, text }) => (
        <CheckboxWithText key={key} text={text} checked={selectedOptions.includes(key)} onPress={() => onToggle(key)} />
      ))}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  box: {
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
    gap: spacing.xs,
    borderRadius: radii.lg,
    backgroundColor: colors.surface,
  },
}));
