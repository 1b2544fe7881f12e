import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { normalize, useTheme, type PaletteKey } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';

/** iOS draws its spinner in these two sizes only, so every other one is scaled from the nearer. */
const nativeSizes = { small: 20, large: 36 };

interface Props {
  /** In design points. */
  size?: number;
  color?: PaletteKey;
  style?: StyleProp<ViewStyle>;
}

export function Indicator({ size = 40, color = 'primary', style }: Props) {
  const { translate } = useTranslation();
  const colors = useTheme();
  const nativeSize = size < 28 ? 'small' : 'large';
  const side = normalize(size);
  return (
    <View style={[styles.box, { minWidth: side, minHeight: side }, style]}>
      <ActivityIndicator
        aria-label={translate(AppStrings.APP_LOADING)}
        size={nativeSize}
        color={colors[color]}
        style={{ position: 'absolute', transform: [{ scale: side / nativeSizes[nativeSize] }] }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
