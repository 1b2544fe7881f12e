import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { isAndroid } from './platform';
import type { DateChoice, DateFieldProps } from './types';

/** Android asks in dialogs of its own, through `openDateDialog`. Elsewhere, show a `DateField` in a sheet. */
export const hasDateDialog = isAndroid;

const toDate = (wall: number | undefined) => (wall === undefined ? undefined : new Date(wall));

const shown = ({ value, minimum, maximum }: DateChoice) => ({
  value: new Date(value),
  minimumDate: toDate(minimum),
  maximumDate: toDate(maximum),
  timeZoneName: 'UTC',
});

const ask = (mode: 'date' | 'time', choice: DateChoice) =>
  new Promise<number | undefined>((resolve, reject) => {
    DateTimePickerAndroid.open({
      ...shown(choice),
      mode,
      is24Hour: choice.is24Hour,
      onValueChange: (_event, date) => resolve(date.getTime()),
      onDismiss: () => resolve(undefined),
      onError: reject,
    });
  });

/** Gives nothing when the user cancels. Android's clock dialog knows no limits: the caller keeps the value within them. */
export async function openDateDialog(choice: DateChoice) {
  if (choice.mode !== 'datetime') return ask(choice.mode, choice);
  const day = await ask('date', choice);
  return day === undefined ? undefined : ask('time', { ...choice, value: day });
}

export function DateField({ onChange, label, locale, scheme, accentColor, ...choice }: DateFieldProps) {
  return (
    <DateTimePicker
      {...shown(choice)}
      mode={choice.mode}
      display={choice.mode === 'time' ? 'spinner' : 'inline'}
      locale={locale}
      themeVariant={scheme}
      accentColor={accentColor}
      accessibilityLabel={label}
      onValueChange={(_event, date) => onChange(date.getTime())}
    />
  );
}
