import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/foundation/theme';

/** The line between two groups of a screen. */
export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  const colors = useTheme();
  return <View style={[{ height: 1, backgroundColor: colors.border }, style]} />;
}
