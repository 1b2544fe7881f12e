import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';
import { Info } from './Info';

interface Props {
  description: TextKey;
  /** Puts an info icon with this tooltip in the place of the icon. */
  tooltip?: TextKey;
  icon?: IconName;
  style?: StyleProp<ViewStyle>;
  /** What to do next: a button. */
  children?: ReactNode;
}

/** Stands in the place of an empty list. */
export function EmptyPlaceholder({ description, tooltip, icon = 'inbox', style, children }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  return (
    <View style={[styles.block, style]}>
      <View style={styles.disc}>
        {tooltip ? (
          <Info tooltipText={tooltip} size={32} top />
        ) : (
          <Icon name={icon} size={30} color="placeholder" strokeWidth={1.6} />
        )}
      </View>
      <Text variant="body" color="textMuted" align="center" style={styles.description}>
        {translate(description)}
      </Text>
      {children}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  block: { alignItems: 'center', justifyContent: 'center', gap: spacing.lg, padding: spacing.xl },
  disc: {
    width: normalize(72),
    height: normalize(72),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.surface,
  },
  description: { maxWidth: normalize(300) },
}));
