import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import { sharedStyles, spacing } from '@/foundation/theme';
import { dateFormat, type Instant, useTime } from '@/foundation/time';
import { type TextKey, useTranslation } from '@/i18n';
import { Card, FieldLabel, Text, useOverlay } from '@/kit';
import { DateTimePicker } from '@/kit/dateTime';

interface Props {
  label: TextKey;
  date: Instant;
  minimumDate?: Instant;
  /** Now, unless given. */
  maximumDate?: Instant;
  onChange: (instant: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A day in the past, changed in the date picker. */
export function DayField({ label, date, minimumDate, maximumDate, onChange, style }: Props) {
  const { translate } = useTranslation();
  const time = useTime();
  const picker = useOverlay<Instant>();
  const text = time.localizeDate(date, dateFormat.longDateFormat);

  return (
    <View style={[styles.field, style]}>
      <FieldLabel text={translate(label)} />
      <Card
        kind="outlined"
        label={`${translate(label)} ${text}`}
        onPress={() => picker.open(maximumDate ?? Date.now())}
        style={styles.box}
      >
        <Text variant="tags" style={sharedStyles.fill}>
          {text}
        </Text>
        <Icon name="calendar" size={16} color="textMuted" />
      </Card>
      <DateTimePicker
        isVisible={picker.isVisible}
        mode="date"
        date={date}
        minimumDate={minimumDate}
        maximumDate={picker.value}
        onCancel={picker.hide}
        onConfirm={instant => {
          picker.hide();
          onChange(instant);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: spacing.sm },
  box: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, padding: spacing.md },
});
