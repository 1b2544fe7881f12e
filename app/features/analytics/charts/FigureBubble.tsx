import { View } from 'react-native';
import { radii, spacing, themedStyles, useTheme, type PaletteKey } from '@/foundation/theme';
import { Text } from '@/kit';

/** The figure of the bar that was pressed. Screen readers have it as the bar's name. */
export function FigureBubble({ text, color = 'primary' }: { text: string; color?: PaletteKey }) {
  const styles = useStyles();
  const colors = useTheme();
  return (
    <View role="tooltip" style={[styles.bubble, { backgroundColor: colors[color] }]}>
      <Text variant="badge" color="onPrimary" align="center">
        {text}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: spacing.sm - spacing.xxs,
    paddingVertical: spacing.xs,
    borderRadius: radii.md,
    // Sets it off from a bar of its own colour.
    borderWidth: 2,
    borderColor: colors.card,
    boxShadow: `0 2px 8px ${colors.cardShadow}`,
  },
}));
