import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { IconName } from '@/foundation/icons';
import { normalize, spacing } from '@/foundation/theme';
import { LiveText } from '../base/LiveText';
import { Text } from '../base/Text';
import type { Tone } from '../base/tones';
import { Disc } from './Disc';

interface Props {
  icon?: IconName;
  /** In the disc, in place of the icon. */
  mark?: ReactNode;
  /** An error is also read out at once. */
  tone?: Tone;
  /** Translated, as is the text. */
  title?: string;
  text?: string;
  /** 1 where the message is all that the screen has. */
  titleLevel?: 1 | 2;
  /** Smaller: below a list, in a card or in a menu. */
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What to do next: a "tertiary" button, and under it perhaps a "cancel" one. */
  children?: ReactNode;
}

/** What empty, failed and full-screen messages are made of. It stands in the middle of the room that it is given. */
export function Message({ icon, mark, tone = 'accent', title, text, titleLevel = 2, compact, style, children }: Props) {
  const Words = tone === 'error' ? LiveText : Text;
  return (
    <View style={[styles.block, compact ? styles.compact : styles.roomy, style]}>
      {icon || mark ? (
        <Disc icon={icon} tone={tone} size={compact ? 48 : 72}>
          {mark}
        </Disc>
      ) : null}
      {title || text ? (
        <View style={styles.texts}>
          {title ? (
            <Text role="heading" aria-level={titleLevel} variant={compact ? 'h2' : 'heading'} align="center">
              {title}
            </Text>
          ) : null}
          {text ? (
            <Words
              role={tone === 'error' ? 'alert' : undefined}
              variant={compact ? 'paragraph' : 'body'}
              color="textMuted"
              align="center"
            >
              {text}
            </Words>
          ) : null}
        </View>
      ) : null}
      {children ? <View style={styles.actions}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  roomy: { paddingHorizontal: spacing.xl, paddingVertical: spacing.xxl, gap: spacing.xl },
  compact: { padding: spacing.xl, gap: spacing.md },
  texts: { width: '100%', maxWidth: normalize(300), gap: spacing.sm },
  actions: { maxWidth: '100%', gap: spacing.xs },
});
