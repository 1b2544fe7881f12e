import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';

interface Props {
  icon: IconName;
  title: TextKey;
  text?: TextKey;
  /** What the user can do about it. */
  children?: ReactNode;
}

/** A whole screen that has one thing to say. */
export function MessageScreen({ icon, title, text, children }: Props) {
  const styles = useStyles();
  const { translate } = useTranslation();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <View style={styles.halo}>
        <View style={styles.badge}>
          <Icon name={icon} size={32} color="link" />
        </View>
      </View>
      <Text role="heading" aria-level={2} variant="h1" align="center">
        {translate(title)}
      </Text>
      {text && (
        <Text variant="body" color="textMuted" align="center">
          {translate(text)}
        </Text>
      )}
      <View style={styles.actions}>{children}</View>
    </ScrollView>
  );
}

const useStyles = themedStyles(colors => ({
  screen: { backgroundColor: colors.background },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: normalize(380),
    padding: spacing.xxl,
    gap: spacing.sm,
  },
  halo: {
    alignSelf: 'center',
    padding: spacing.lg,
    marginBottom: spacing.lg,
    borderRadius: radii.round,
    backgroundColor: colors.surface,
  },
  badge: { padding: spacing.xl, borderRadius: radii.round, backgroundColor: colors.primarySoft },
  actions: { marginTop: spacing.xl, gap: spacing.sm },
}));
