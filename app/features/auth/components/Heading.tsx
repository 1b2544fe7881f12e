import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text } from '@/kit';

interface Props {
  icon?: IconName;
  title?: TextKey;
  text?: TextKey;
  children?: ReactNode;
}

/** What a step is about, centred above its fields. */
export function Heading({ icon, title, text, children }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.block}>
      {icon && (
        <View style={styles.badge}>
          <Icon name={icon} size={30} color="link" />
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

const useStyles = themedStyles(colors => ({
  block: { alignSelf: 'center', width: '100%', maxWidth: normalize(340), gap: spacing.xs, marginBottom: spacing.sm },
  badge: {
    alignSelf: 'center',
    padding: spacing.xl,
    marginBottom: spacing.md,
    borderRadius: radii.round,
    backgroundColor: colors.primarySoft,
  },
}));
