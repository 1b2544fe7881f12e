import { Text } from '../base/Text';

interface Props {
  /** Translated. */
  text: string;
  required?: boolean;
  disabled?: boolean;
}

/** The line above a field, `spacing.sm` away from it. The field itself carries the name for screen readers. */
export function FieldLabel({ text, required, disabled }: Props) {
  return (
    <Text variant="tags" color={disabled ? 'placeholder' : 'text'}>
      {required ? `${text}\u00A0*` : text}
    </Text>
  );
}
