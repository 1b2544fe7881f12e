import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { sharedStyles, spacing } from '@/foundation/theme';

interface Props {
  /** Stays above the content: a search field. */
  header?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
}

/** Fills the picker's sheet. The buttons are the panel's own, since they follow its state. */
export function PanelLayout({ header, footer, children }: Props) {
  return (
    <View style={sharedStyles.fill}>
      {header ? <View style={styles.header}>{header}</View> : null}
      <View style={sharedStyles.fill}>{children}</View>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: spacing.xl, paddingBottom: spacing.sm, gap: spacing.sm },
  footer: { paddingHorizontal: spacing.xl, paddingTop: spacing.md, paddingBottom: spacing.xl, gap: spacing.sm },
});
