import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { normalize, useTheme } from '@/foundation/theme';

const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`;

/** A phone that takes in something new. Drawn, so that it follows the scheme. */
export function UpdateIllustration() {
  const colors = useTheme();
  return (
    <Svg aria-hidden width="100%" height={normalize(210)} viewBox="0 0 260 210">
      <Circle cx={130} cy={105} r={102} fill={colors.surface} />
      <Circle cx={130} cy={105} r={78} fill={colors.primarySoft} />
      <Rect
        x={86}
        y={24}
        width={88}
        height={162}
        rx={18}
        fill={colors.background}
        stroke={colors.text}
        strokeWidth={3}
      />
      <Rect x={118} y={33} width={24} height={6} rx={3} fill={colors.text} />
      <Circle cx={130} cy={92} r={27} fill={colors.primary} />
      <Path
        d="M130 104V81M120 90l10-10 10 10"
        fill="none"
        stroke={colors.onPrimary}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={102} y={137} width={56} height={7} rx={3.5} fill={colors.border} />
      <Rect x={102} y={137} width={40} height={7} rx={3.5} fill={colors.primary} />
      <Rect x={114} y={152} width={32} height={5} rx={2.5} fill={colors.border} />
      <Path d={sparkle(206, 48, 15)} fill={colors.yellow400} />
      <Path d={sparkle(52, 150, 11)} fill={colors.secondary} />
      <Path d={sparkle(58, 52, 7)} fill={colors.primary} />
      <Circle cx={212} cy={146} r={5} fill={colors.red300} />
    </Svg>
  );
}
