import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { radii, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { Touchable, type TouchableProps } from '../base/Touchable';

interface Props extends Pick<
  TouchableProps,
  'onPress' | 'onLongPress' | 'role' | 'aria-checked' | 'aria-busy' | 'disabled' | 'testID'
> {
  /**
   * "raised" stands on the screen, "outlined" within a card, a sheet or a form. "quiet" holds a note or a quotation,
   * "warning" what the user is about to lose.
   */
  kind?: 'raised' | 'outlined' | 'quiet' | 'warning';
  /**
   * For a card with `onPress` that also holds buttons. It becomes a link, since the browser allows no button within a
   * button, and screen readers read it piece by piece: as one element it would hide its buttons from VoiceOver.
   */
  holdsControls?: boolean;
  /** The one of several that the user has picked. Say so with `role` and `aria-checked` too. */
  chosen?: boolean;
  /** Without padding and gaps, for a picture or a strip that reaches the edges. */
  flush?: boolean;
  /** Translated, for screen readers. Without it they read the content. */
  label?: string;
  /** Margins, size and the layout of the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** With `onPress` all of it takes the press. */
export function Card({ kind = 'raised', holdsControls, chosen, flush, label, style, children, ...control }: Props) {
  const styles = useStyles();
  const look = [styles.card, styles[kind], flush ? styles.flush : styles.padded, chosen && styles.chosen, style];

  return control.onPress ? (
    <Touchable aria-label={label} {...control} {...(holdsControls && { role: 'link', accessible: false })} style={look}>
      {children}
    </Touchable>
  ) : (
    <View role={control.role ?? (label ? 'group' : undefined)} aria-label={label} testID={control.testID} style={look}>
      {children}
    </View>
  );
}

const useStyles = themedStyles((colors, scheme) => ({
  // Every kind has a border, so that nothing moves when the card is chosen.
  card: { borderRadius: radii.lg, borderWidth: 1, borderColor: colors.border },
  raised: sharedStyles.shadow(colors, scheme),
  outlined: {},
  // In the dark scheme `surface` is a raised card's own fill, and would not show within one.
  quiet: { backgroundColor: scheme === 'light' ? colors.surface : colors.highlight, borderColor: colors.transparent },
  warning: { backgroundColor: colors.errorSoft, borderColor: colors.transparent },
  chosen: { backgroundColor: colors.primarySoft, borderColor: colors.primary },
  padded: { padding: spacing.lg, gap: spacing.md },
  flush: { overflow: 'hidden' },
}));
