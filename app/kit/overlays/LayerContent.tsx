import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { spacing } from '@/foundation/theme';
import { FieldScrollView } from '../screen/FieldScrollView';

/** What pop-ups and sheets have in common. */
export interface LayerProps {
  isVisible: boolean;
  /** Called when it has closed and is gone. `useOverlay` makes a promise of it. */
  onHidden?: () => void;
  /** A heading, translated. It is also the name that screen readers announce. */
  title?: string;
  /** The name for screen readers where no `title` shows. */
  label?: string;
  /** Stays in sight below the content: usually a `ButtonRow`. */
  footer?: ReactNode;
  /** Content that is too high scrolls as a whole. Set this where it brings its own list or scroll view. */
  hasOwnScroll?: boolean;
  /** Of the box around the children: padding and gap. */
  style?: StyleProp<ViewStyle>;
  /** Exist only while it is shown: each opening starts with a fresh state. */
  children?: ReactNode;
}

export function LayerContent({
  hasOwnScroll,
  style,
  footer,
  children,
}: Pick<LayerProps, 'hasOwnScroll' | 'style' | 'footer' | 'children'>) {
  return (
    <>
      {hasOwnScroll ? (
        <View style={[styles.body, style]}>{children}</View>
      ) : (
        <FieldScrollView style={styles.body} contentContainerStyle={style} bounces={false}>
          {children}
        </FieldScrollView>
      )}
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1 },
  footer: { paddingHorizontal: spacing.xl, paddingTop: spacing.md, paddingBottom: spacing.xl, gap: spacing.sm },
});
