import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button } from '@/kit';
import type { Stepper } from './useStepper';

export function SteppingBar({ stepper, isSpread }: { stepper: Stepper; isSpread: boolean }) {
  return (
    <View style={[styles.bar, isSpread && styles.spread]}>
      <Button
        small
        title={AppStrings.PLACEHOLDERS_PREVIOUS}
        isDisabled={!stepper.hasPrevious}
        onPress={stepper.previous}
        buttonStyle={styles.button}
      />
      <Button
        small
        title={AppStrings.PLACEHOLDERS_NEXT}
        isDisabled={!stepper.hasNext}
        isLoading={stepper.isWaiting}
        onPress={stepper.next}
        buttonStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.md,
  },
  spread: { justifyContent: 'space-between', paddingVertical: spacing.sm },
  button: { minWidth: '32%' },
});
