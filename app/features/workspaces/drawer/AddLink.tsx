import { StyleSheet } from 'react-native';
import { radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text, Touchable } from '@/kit';

/** Stands above the list of a tab. */
export function AddLink({ title, onPress }: { title: TextKey; onPress: () => void }) {
  const { translate } = useTranslation();
  return (
    <Touchable feedback="highlight" onPress={onPress} style={styles.link}>
      <Text variant="button" color="link" align="right">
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
