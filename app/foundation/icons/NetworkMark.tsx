import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, G, LinearGradient, Path, Stop } from 'react-native-svg';
import type { Network } from '../records';
import { useTheme } from '../theme';
import { brandPaths, type BrandName } from './brandPaths';
import { Drawing } from './Drawing';

const WHITE = '#FFFFFF';
const BLACK = '#000000';

interface Mark {
  brand: BrandName;
  color: string;
  /** The outline's share of the disc. At 1 the outline is itself a disc, with the sign cut out of it. */
  scale: number;
}

const wordpress: Mark = { brand: 'wordpress', color: '#21759B', scale: 0.8 };

const marks: Partial<Record<string, Mark>> = {
  apple: { brand: 'apple', color: BLACK, scale: 0.58 },
  bluesky: { brand: 'bluesky', color: '#1185FE', scale: 0.6 },
  facebook: { brand: 'facebook', color: '#0866FF', scale: 1 },
  google: { brand: 'google', color: WHITE, scale: 0.64 },
  instagram: { brand: 'instagram', color: '#E1306C', scale: 0.62 },
  linkedin: { brand: 'linkedin', color: '#0A66C2', scale: 0.72 },
  mastodon: { brand: 'mastodon', color: '#6364FF', scale: 0.6 },
  pinterest: { brand: 'pinterest', color: '#E60023', scale: 1 },
  telegram: { brand: 'telegram', color: '#26A5E4', scale: 1 },
  threads: { brand: 'threads', color: BLACK, scale: 0.64 },
  tiktok: { brand: 'tiktok', color: BLACK, scale: 0.58 },
  twitter: { brand: 'twitter', color: BLACK, scale: 0.54 },
  wordpress,
  wordpress_basic: wordpress,
  wordpress_oauth: wordpress,
  youtube: { brand: 'youtube', color: '#FF0000', scale: 0.64 },
} satisfies Record<Network | 'apple' | 'wordpress', Mark>;

const googleLetter = {
  '#4285F4': 'M23.5 12.3c0-.8-.1-1.6-.2-2.3H12v4.5h6.5a5.5 5.5 0 0 1-2.4 3.6v3h3.8c2.3-2.1 3.6-5.2 3.6-8.8z',
  '#34A853': 'M12 24c3.2 0 6-1.1 7.9-2.9l-3.8-3a7.2 7.2 0 0 1-10.8-3.8h-4v3.1A12 12 0 0 0 12 24z',
  '#FBBC05': 'M5.3 14.3a7.2 7.2 0 0 1 0-4.6V6.6h-4a12 12 0 0 0 0 10.8z',
  '#EA4335': 'M12 4.8c1.8 0 3.3.6 4.6 1.8L20 3.1A12 12 0 0 0 1.3 6.6l4 3.1A7.2 7.2 0 0 1 12 4.8z',
};

interface Props {
  /** A network's identifier, or "apple". Anything else, "default" too, has no mark and draws nothing. */
  provider: string | null | undefined;
  /** In design points. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A network's round logo in its own colours. Screen readers skip it. */
export function NetworkMark({ provider, size = 20, style }: Props) {
  const colors = useTheme();
  const gradientId = useId();
  const mark = marks[provider ?? ''];
  if (!mark) return null;

  const { brand, color, scale } = mark;
  if (scale === 1) {
    return (
      <Drawing size={size} style={style}>
        <Circle cx={12} cy={12} r={11.6} fill={WHITE} />
        <Path d={brandPaths[brand]} fill={color} />
      </Drawing>
    );
  }

  const inset = 12 * (1 - scale);
  const meltsIntoBackground = color === BLACK || color === WHITE;
  return (
    <Drawing size={size} style={style}>
      {brand === 'instagram' && (
        <LinearGradient id={gradientId} x1="0.15" y1="1" x2="0.85" y2="0">
          <Stop offset="0" stopColor="#FFB13D" />
          <Stop offset="0.45" stopColor={color} />
          <Stop offset="1" stopColor="#7638FA" />
        </LinearGradient>
      )}
      <Circle cx={12} cy={12} r={12} fill={brand === 'instagram' ? `url(#${gradientId})` : color} />
      {meltsIntoBackground && (
        <Circle cx={12} cy={12} r={11.6} fill="none" stroke={colors.borderStrong} strokeWidth={0.8} opacity={0.5} />
      )}
      <G transform={`translate(${inset} ${inset}) scale(${scale})`}>
        {brand === 'google' ? (
          Object.entries(googleLetter).map(([fill, d]) => <Path key={fill} d={d} fill={fill} />)
        ) : (
          <Path d={brandPaths[brand]} fill={WHITE} />
        )}
      </G>
    </Drawing>
  );
}
