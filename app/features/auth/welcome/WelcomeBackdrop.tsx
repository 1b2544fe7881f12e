import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, RadialGradient, Stop, Svg } from 'react-native-svg';
import { usePreferredScheme, useTheme } from '@/foundation/theme';

/** Daylight from above for the light scheme, a glow at night for the dark one. */
const glows = {
  light: [
    { color: 'primary', x: 20, y: 90, radius: 380, opacity: 0.24 },
    { color: 'secondary', x: 410, y: 380, radius: 300, opacity: 0.22 },
  ],
  dark: [
    { color: 'blue700', x: 60, y: 200, radius: 380, opacity: 0.36 },
    { color: 'secondary', x: 380, y: 420, radius: 280, opacity: 0.15 },
  ],
} as const;

export function WelcomeBackdrop() {
  const colors = useTheme();
  const scheme = usePreferredScheme();
  const id = useId();

  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="none" style={[styles.fill]}>
      {glows[scheme].map(({ color, opacity }) => (
        <RadialGradient key={color} id={id + color}>
          <Stop offset="0" stopColor={colors[color]} stopOpacity={opacity} />
          <Stop offset="0.55" stopColor={colors[color]} stopOpacity={opacity / 3} />
          <Stop offset="1" stopColor={colors[color]} stopOpacity={0} />
        </RadialGradient>
      ))}
      {glows[scheme].map(({ color, x, y, radius }) => (
        <Circle key={color} cx={x} cy={y} r={radius} fill={`url(#${id}${color})`} />
      ))}
    </Svg>
  );
}

const styles = StyleSheet.create({ fill: { position: 'absolute', pointerEvents: 'none' } });
