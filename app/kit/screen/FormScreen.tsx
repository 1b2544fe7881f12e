import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_CONTENT_WIDTH, spacing, themedStyles } from '@/foundation/theme';
import { KeyboardFooter, KeyboardScrollView } from './keyboard';
import { Screen, type ScreenProps } from './Screen';

interface Props extends Omit<ScreenProps, 'avoidKeyboard'> {
  /** Stays in sight below the content and above the keyboard: the form's buttons. */
  footer?: ReactNode;
  scrollRef?: Ref<ScrollView>;
}

/**
 * A screen that scrolls as a whole, with the usual margins and the usual gap between its children (`style` changes
 * both). The field that has the focus stays clear of the keyboard.
 */
export function FormScreen({ edges, footer, scrollRef, style, children }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const [footerHeight, setFooterHeight] = useState(0);

  return (
    <Screen edges={edges}>
      <KeyboardScrollView
        ref={scrollRef}
        clearance={footerHeight + spacing.xxl}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.column, styles.content, style]}
      >
        {children}
      </KeyboardScrollView>
      {footer ? (
        <KeyboardFooter inset={insets.bottom} style={styles.footerBar}>
          <View
            style={[styles.column, styles.footer]}
            onLayout={event => setFooterHeight(event.nativeEvent.layout.height)}
          >
            {footer}
          </View>
        </KeyboardFooter>
      ) : null}
    </Screen>
  );
}

const useStyles = themedStyles(colors => ({
  column: { width: '100%', maxWidth: MAX_CONTENT_WIDTH, alignSelf: 'center', paddingHorizontal: spacing.xl },
  content: { flexGrow: 1, paddingVertical: spacing.xl, gap: spacing.lg },
  footerBar: {
    backgroundColor: colors.background,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
  footer: { paddingVertical: spacing.md, gap: spacing.sm },
}));
