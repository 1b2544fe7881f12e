import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { IsoDateTime } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { FieldLabel } from '../fields/FieldLabel';
import { TextInput } from '../fields/TextInput';
import { useOverlay } from '../overlays/useOverlay';
import { DateTimePicker, type DateTimePickerProps } from './DateTimePicker';

type Bounds = Pick<DateTimePickerProps, 'date' | 'minimumDate' | 'maximumDate'>;

interface Props {
  title: TextKey;
  /** Leave it out where a switch above the field already says the same. */
  showsTitle?: boolean;
  mode?: DateTimePickerProps['mode'];
  pattern?: string;
  /** In place of the usual hint while there is no value. */
  emptyText?: string;
  value: IsoDateTime | null;
  /** Called whenever the picker opens. If it returns a `date`, the picker opens there and not at the value. */
  boundsAt?: (now: number) => Bounds;
  /** In UTC, with milliseconds. */
  onChange: (value: IsoDateTime) => void;
  style?: StyleProp<ViewStyle>;
}

/** A date or a time in the profile's zone, with its picker. */
export function DateField(props: Props) {
  const { title, showsTitle, mode = 'date', pattern = dateFormat.longDateFormat, value, boundsAt, onChange } = props;
  const { translate } = useTranslation();
  const time = useTime();
  const picker = useOverlay<Bounds | undefined>();

  return (
    <View style={[styles.block, props.style]}>
      {showsTitle && <FieldLabel text={translate(title)} />}
      <TextInput
        label={translate(title)}
        value={time.localizeDate(value, pattern) || props.emptyText}
        placeholder={AppStrings.NEW_POST_DATE_ALL_CAPS}
        left={showsTitle ? undefined : <Icon name="calendar" size={18} color="textMuted" />}
        onPress={() => picker.open(boundsAt?.(Date.now()))}
      />
      <DateTimePicker
        isVisible={picker.isVisible}
        mode={mode}
        date={value}
        {...picker.value}
        onCancel={picker.hide}
        onConfirm={instant => {
          picker.hide();
          onChange(new Date(instant).toISOString());
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: spacing.sm } });
