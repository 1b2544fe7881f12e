import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text, TextInput, type TextInputProps } from '@/kit';

interface Props extends Omit<TextInputProps, 'title' | 'label'> {
  title: TextKey;
  /** Between the title and the field. */
  children?: ReactNode;
}

/** A field for a handle, an address or a password. Its title stands above it, so that the example inside always shows. */
export function DialogField({ title, children, ...field }: Props) {
  const { translate } = useTranslation();
  return (
    <View style={styles.block}>
      <Text variant="tags">{translate(title)}</Text>
      {children}
      <TextInput label={translate(title)} autoCapitalize="none" autoCorrect={false} {...field} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: spacing.sm } });
