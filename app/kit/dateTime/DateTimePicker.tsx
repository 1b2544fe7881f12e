import { AppStrings, useTranslation } from '@/i18n';
import { ActionSheet } from '../overlays/ActionSheet';
import { DateTimeForm, type DateTimeFormProps } from './DateTimeForm';

const titles = {
  date: AppStrings.APP_CHOOSE_DATE,
  time: AppStrings.APP_CHOOSE_TIME,
  datetime: AppStrings.APP_CHOOSE_DATE_AND_TIME,
};

export interface DateTimePickerProps extends DateTimeFormProps {
  /** It never hides itself: turn this off in `onConfirm` and `onCancel`. */
  isVisible: boolean;
  onHidden?: () => void;
}

/**
 * Our own, since the platforms' pickers follow the device and not the profile: Android's in the language, iOS's in
 * the 12-hour or 24-hour clock, the browser's in both.
 */
export function DateTimePicker({ isVisible, onHidden, ...form }: DateTimePickerProps) {
  const { translate } = useTranslation();
  return (
    <ActionSheet
      isVisible={isVisible}
      title={translate(titles[form.mode])}
      hasOwnScroll
      onHide={form.onCancel}
      onHidden={onHidden}
    >
      <DateTimeForm {...form} />
    </ActionSheet>
  );
}
