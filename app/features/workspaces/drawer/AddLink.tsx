import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text, Touchable } from '@/kit';

/** Stands above the list of a tab. */
export function AddLink({ title, onPress }: { title: TextKey; onPress: () => void }) {
  const { translate } = useTranslation();
  // The list under this link is still that of the workspace which the user is leaving.
  const isLeaving = useAppSelector(state => state.workspaces.enteringId !== undefined);
  return (
    <Touchable feedback="highlight" disabled={isLeaving} onPress={onPress} style={styles.link}>
      <Text variant="button" color={isLeaving ? 'placeholder' : 'link'} align="right">
        {translate(title)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-end',
    flexShrink: 1,
    justifyContent: 'center',
    minHeight: TAP_TARGET,
    marginHorizontal: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: radii.md,
  },
});
