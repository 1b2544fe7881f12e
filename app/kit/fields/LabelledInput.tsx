import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { FieldLabel } from './FieldLabel';
import { TextInput, type TextInputProps } from './TextInput';

interface Props extends Omit<TextInputProps, 'title' | 'label'> {
  title: TextKey;
  required?: boolean;
  /** Between the title and the field. */
  children?: ReactNode;
}

/** A text field whose title stands above it, as a dropdown's does. Its placeholder shows whenever it is empty. */
export function LabelledInput({ title, required, children, style, ...field }: Props) {
  const { translate } = useTranslation();
  return (
    <View style={[styles.block, style]}>
      <FieldLabel text={translate(title)} required={required} />
      {children}
      <TextInput label={translate(title)} {...field} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: spacing.sm } });
