import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Divider, IconButton, Indicator, LiveText, unseen, usePressLock } from '@/kit';

/** Runs `send`, which tells whether a note or comment went out. `EditorBar` then says so to screen readers. */
export function useSending(send: () => Promise<boolean>) {
  const [isSent, setIsSent] = useState(false);
  const { press, isLocked } = usePressLock(async () => {
    setIsSent(false);
    setIsSent(await send());
  });
  return { send: press, isSending: isLocked, isSent };
}

interface Props {
  /** A hidden editor keeps what was typed into it. */
  isHidden?: boolean;
  /** From `useSending`. */
  isSent: boolean;
  children: ReactNode;
}

export function EditorBar({ isHidden, isSent, children }: Props) {
  const { translate } = useTranslation();
  return (
    <View collapsable={false} style={isHidden && styles.hidden}>
      <Divider />
      <View style={styles.bar}>{children}</View>
      <LiveText style={unseen}>{isSent ? translate(AppStrings.NEW_POST_CONTENT_SUCCESSFULLY_SUBMITTED) : ''}</LiveText>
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
