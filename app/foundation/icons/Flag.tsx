import { View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { radii, useTheme } from '../theme';
import { Drawing } from './Drawing';

const field = 'M0 0h24v24H0z';
const upright = (left: string, right: string) => [
  ['#FFFFFF', field],
  [left, 'M0 0h8v24H0z'],
  [right, 'M16 0h8v24h-8z'],
];

/** Colour and outline of each piece, the lowest first. */
const flags = {
  de: [
    ['#000000', field],
    ['#DD0000', 'M0 8h24v16H0z'],
    ['#FFCE00', 'M0 16h24v8H0z'],
  ],
  en: [
    ['#012169', field],
    ['#FFFFFF', 'M0 0h2.6L24 21.4V24h-2.6L0 2.6zM24 0v2.6L2.6 24H0v-2.6L21.4 0z'],
    ['#C8102E', 'M0 0h1l23 23v1h-1L0 1zM24 0v1L1 24H0v-1L23 0z'],
    ['#FFFFFF', 'M8.5 0h7v8.5H24v7h-8.5V24h-7v-8.5H0v-7h8.5z'],
    ['#C8102E', 'M10 0h4v10h10v4H14v10h-4V14H0v-4h10z'],
  ],
  es: [
    ['#AA151B', field],
    ['#F1BF00', 'M0 6h24v12H0z'],
  ],
  fr: upright('#0055A4', '#EF4135'),
  it: upright('#009246', '#CE2B37'),
};

interface Props {
  language: keyof typeof flags;
  /** In design points. */
  size?: number;
}

/** The round flag of an interface language. Screen readers skip it. */
export function Flag({ language, size = 20 }: Props) {
  const colors = useTheme();
  return (
    <View style={{ borderRadius: radii.round, overflow: 'hidden' }}>
      <Drawing size={size}>
        {flags[language].map(([fill, d]) => (
          <Path key={d} d={d} fill={fill} />
        ))}
        <Circle cx={12} cy={12} r={12} fill="none" stroke={colors.borderStrong} strokeWidth={1.2} opacity={0.4} />
      </Drawing>
    </View>
  );
}
