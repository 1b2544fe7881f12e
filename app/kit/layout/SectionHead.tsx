import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';

type Props = Caption<'title' | 'description'> & {
  /** For a group within a form, a sheet or a list. */
  small?: boolean;
  /** Right after the title: an `Info`, a `Badge`. */
  beside?: ReactNode;
  /** At the far end: a small button, an `IconButton`, a dropdown. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The title of a part of a screen, or of a card. */
export function SectionHead({ title, description, noTranslation, small, beside, children, style }: Props) {
  const { translate } = useTranslation();
  return (
    <View style={[styles.head, style]}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text role="heading" aria-level={2} variant={small ? 'subheading' : 'heading'} style={styles.title}>
            {captionText(translate, title, noTranslation)}
          </Text>
          {beside}
        </View>
        {description ? <Text color="textMuted">{captionText(translate, description, noTranslation)}</Text> : null}
      </View>
      {children ? <View style={styles.end}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1, gap: spacing.xxs },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  end: { maxWidth: '50%', flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flexShrink: 1 },
});
