import { TextInput, View } from 'react-native';
import { FONT_SEMI_BOLD, normalize, radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { AppStrings, MAX_FONT_SCALE, type TextKey, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { type Clock, hasHours, hasMinutes, readClock, twoDigits } from './clock';

const halves = ['AM', 'PM'] as const;
const SEPARATOR = ':';

interface Props {
  clock: Clock;
  onChange: (clock: Clock) => void;
}

export function ClockFields({ clock: typed, onChange }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const clock = readClock(typed);

  const field = (part: 'hours' | 'minutes', name: TextKey, isValid: boolean) => (
    <TextInput
      aria-label={translate(name)}
      aria-invalid={!isValid}
      inputMode="numeric"
      selectTextOnFocus
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      value={typed[part]}
      // Only the last two digits count, so the user can type on after "09" without deleting it.
      onChangeText={text => onChange({ ...typed, [part]: text.replace(/\D/g, '').slice(-2) })}
      onBlur={() => isValid && onChange({ ...clock, [part]: twoDigits(clock[part]) })}
      style={[styles.field, !isValid && styles.invalid]}
    />
  );

  return (
    <View style={styles.row}>
      {field('hours', AppStrings.APP_HOURS, hasHours(clock))}
      <Text aria-hidden variant="h1">
        {SEPARATOR}
      </Text>
      {field('minutes', AppStrings.APP_MINUTES, hasMinutes(clock))}
      {clock.half && (
        <View role="radiogroup" aria-label={halves.join('/')} style={styles.halves}>
          {halves.map(half => (
            <Touchable
              key={half}
              role="radio"
              aria-checked={half === clock.half}
              onPress={() => onChange({ ...clock, half })}
              style={[styles.half, half === clock.half && styles.chosen]}
            >
              <Text variant="button" color={half === clock.half ? 'onPrimary' : 'textMuted'}>
                {half}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  field: {
    ...FONT_SEMI_BOLD,
    width: normalize(68),
    minHeight: TAP_TARGET + spacing.xs,
    padding: 0,
    borderRadius: radii.md,
    borderWidth: 1,
    borderColor: colors.borderStrong,
    fontSize: normalize(22),
    textAlign: 'center',
    color: colors.text,
  },
  invalid: { borderColor: colors.errorText, backgroundColor: colors.errorSoft },
  halves: {
    marginLeft: spacing.sm,
    padding: spacing.xxs,
    flexDirection: 'row',
    borderRadius: radii.md,
    backgroundColor: colors.surface,
  },
  half: {
    minWidth: TAP_TARGET + spacing.sm,
    minHeight: TAP_TARGET,
    borderRadius: radii.md - spacing.xxs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: colors.primary },
}));
