import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { normalize, usePreferredScheme, useTheme } from '@/foundation/theme';

/** The app's icon, as it lies on the home screen. */
export function AppMark({ size }: { size: number }) {
  const colors = useTheme();
  const tile = usePreferredScheme() === 'dark' ? colors.darkMode400 : colors.darkMode500;
  return (
    <Svg aria-hidden width={normalize(size)} height={normalize(size)} viewBox="0 0 100 100">
      <Rect width={100} height={100} rx={26} fill={tile} />
      <Path
        d="M32 27v46M65 73 48.5 53l6-8"
        fill="none"
        stroke={colors.primary}
        strokeWidth={11}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={66} cy={29} r={7.5} fill={colors.secondary} />
    </Svg>
  );
}
