export { DateField } from './DateField';
export { DateTimePicker, type DateTimePickerProps } from './DateTimePicker';
