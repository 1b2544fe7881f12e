import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { ButtonRow, Divider, FieldScrollView, Text } from '@/kit';

/** For the `PopUp` around a `ModalFrame`. */
export const framed = { hasOwnScroll: true, style: { padding: 0, gap: 0 } };

interface Props {
  title: TextKey;
  text: TextKey;
  cancelButton: ReactNode;
  mainButton: ReactNode;
  children?: ReactNode;
}

/** The content of a pop-up whose title and buttons follow its own state. The buttons stay in sight above the keyboard. */
export function ModalFrame({ title, text, cancelButton, mainButton, children }: Props) {
  const { translate } = useTranslation();
  return (
    <>
      <FieldScrollView contentContainerStyle={styles.block} bounces={false}>
        <Text role="heading" aria-level={2} variant="title">
          {translate(title)}
        </Text>
        <Text color="textMuted">{translate(text).trim()}</Text>
        {children}
      </FieldScrollView>
      <Divider />
      <View style={styles.buttons}>
        <ButtonRow>
          {cancelButton}
          {mainButton}
        </ButtonRow>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { padding: spacing.xl, gap: spacing.md },
  buttons: { paddingVertical: spacing.md, paddingHorizontal: spacing.xl },
});
