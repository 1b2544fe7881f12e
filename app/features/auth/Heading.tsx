import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/foundation/icons';
import { normalize, spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Disc, Text } from '@/kit';

interface Props {
  icon?: IconName;
  title?: TextKey;
  text?: TextKey;
  children?: ReactNode;
}

/** What a step is about, centred above its fields. */
export function Heading({ icon, title, text, children }: Props) {
  const { translate } = useTranslation();
  return (
    <View style={styles.block}>
      {icon && (
        <View style={styles.disc}>
          <Disc icon={icon} />
        </View>
      )}
      {title && (
        <Text role="heading" aria-level={2} variant="h1" align="center">
          {translate(title)}
        </Text>
      )}
      {text && (
        <Text variant="body" color="textMuted" align="center">
          {translate(text)}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center', width: '100%', maxWidth: normalize(340), gap: spacing.xs, marginBottom: spacing.sm },
  disc: { alignSelf: 'center', marginBottom: spacing.md },
});
