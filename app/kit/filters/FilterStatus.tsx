import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { spacing, TAP_TARGET } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';

type FilterStatusProps = Caption<'title'> & {
  /** Translated. */
  subtitle?: string;
  left?: ReactNode;
};

/** Names such as "Published/Hidden" may need a second line, and a browser begins none after a slash by itself. */
const withBreaks = (text: string) => text.replace(/\/(?=\D)/g, '/\u200B');

/** What a screen is filtered to. It can't be pressed itself: it is the face of a menu's button. */
export function FilterStatus({ title, noTranslation, subtitle, left }: FilterStatusProps) {
  const { translate } = useTranslation();

  return (
    <View style={styles.status}>
      {left}
      <View style={styles.shrunk}>
        <View style={styles.titleLine}>
          <Text variant="h2" numberOfLines={2} style={styles.shrunk}>
            {withBreaks(captionText(translate, title, noTranslation))}
          </Text>
          <Icon name="chevronDown" size={16} color="textMuted" />
        </View>
        {subtitle ? (
          <Text variant="caption" numberOfLines={2}>
            {subtitle}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  status: { minHeight: TAP_TARGET, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  shrunk: { flexShrink: 1 },
});
