import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Divider, IconButton, Indicator } from '@/kit';

/** A hidden one keeps what was typed into it. */
export function EditorBar({ isHidden, children }: { isHidden?: boolean; children: ReactNode }) {
  return (
    <View collapsable={false} style={isHidden && styles.hidden}>
      <Divider />
      <View style={styles.bar}>{children}</View>
    </View>
  );
}

/** In the place of an icon button, while its work runs. */
export function BusyMark() {
  return (
    <View style={styles.target}>
      <Indicator size={20} />
    </View>
  );
}

export function SendButton({ disabled, onPress }: { disabled: boolean; onPress: () => unknown }) {
  const { translate } = useTranslation();
  return (
    <IconButton
      icon="send"
      color="link"
      label={translate(AppStrings.POST_DETAILS_SEND)}
      disabled={disabled}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  bar: { paddingLeft: spacing.xl, paddingRight: spacing.sm, paddingVertical: spacing.xs },
  target: { width: TAP_TARGET, height: TAP_TARGET, alignItems: 'center', justifyContent: 'center' },
});
