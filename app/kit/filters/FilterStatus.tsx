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

/** What a screen is filtered to, in two lines. It takes no press: it is the face of a menu's button. */
export function FilterStatus({ title, noTranslation, subtitle, left }: FilterStatusProps) {
  const { translate } = useTranslation();

  return (
    <View style={styles.status}>
      {left}
      <View style={styles.shrunk}>
        <View style={styles.titleLine}>
          <Text variant="h2" numberOfLines={1} style={styles.shrunk}>
            {captionText(translate, title, noTranslation)}
          </Text>
          <Icon name="chevronDown" size={16} color="textMuted" />
        </View>
        {subtitle ? (
          <Text variant="caption" numberOfLines={1}>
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
