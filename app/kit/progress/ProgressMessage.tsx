import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { Text } from '../base/Text';
import { useSpokenOnIOS } from '../base/useSpokenOnIOS';
import { OutcomeMark, type Outcome } from '../states/OutcomeMark';

interface Props {
  outcome: Outcome;
  /** Translated, as is the text. */
  title?: string;
  text?: string;
  children?: ReactNode;
}

/** What a pop-up says about work under way. Screen readers read each change of its texts. */
export function ProgressMessage({ outcome, title, text, children }: Props) {
  useSpokenOnIOS(title, text);
  return (
    <View style={styles.card}>
      <OutcomeMark outcome={outcome} />
      {/* `collapsable`: Android leaves out a view that draws nothing, and TalkBack would then miss the changes. */}
      <View role="status" aria-live="polite" collapsable={false} style={styles.texts}>
        {title ? (
          <Text variant="heading" align="center">
            {title}
          </Text>
        ) : null}
        {text ? (
          <Text color="textMuted" align="center">
            {text}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: spacing.md, gap: spacing.lg },
  texts: { gap: spacing.sm },
});
