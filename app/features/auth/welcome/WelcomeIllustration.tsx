import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';
import { NetworkMark } from '@/foundation/icons';
import { normalize, useTheme } from '@/foundation/theme';
import { useColumn } from '@/kit';

const SIDE = 320;
const MIDDLE = SIDE / 2;
const ORBIT = 138;

/** Angles run clockwise from the top. */
const networks = [
  { provider: 'instagram', angle: 318, size: 42 },
  { provider: 'tiktok', angle: 4, size: 32 },
  { provider: 'linkedin', angle: 92, size: 36 },
  { provider: 'youtube', angle: 138, size: 40 },
  { provider: 'twitter', angle: 186, size: 32 },
  { provider: 'facebook', angle: 274, size: 36 },
];

/** A post on its way to the networks, with its calendar and its figures. */
export function WelcomeIllustration() {
  const colors = useTheme();
  const sky = useId();
  const { width, height } = useColumn();
  // It gives way on a small screen, so that both buttons stay in sight.
  const side = Math.max(Math.min(normalize(SIDE + 20), width - normalize(48), height - normalize(420)), SIDE / 2);
  const scale = side / SIDE;

  return (
    <View aria-hidden style={[styles.stage, { width: side, height: side }]}>
      <Svg width={side} height={side} viewBox={`0 0 ${SIDE} ${SIDE}`}>
        <LinearGradient id={sky} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={colors.primary} />
          <Stop offset="1" stopColor={colors.secondary} />
        </LinearGradient>
        <G fill="none" stroke={colors.primary}>
          <Circle cx={MIDDLE} cy={MIDDLE} r={ORBIT} strokeOpacity={0.4} strokeWidth={1.2} />
          <Circle cx={MIDDLE} cy={MIDDLE} r={108} fill={colors.primary} fillOpacity={0.1} strokeOpacity={0} />
        </G>

        <Card x={88} y={72} width={144} height={176} tilt={-4}>
          <Circle cx={23} cy={23} r={11} fill={colors.primary} />
          <Circle cx={23} cy={20} r={3.8} fill={colors.neutral0} />
          <Path d="M16 29.5a8 8 0 0 1 14 0 9.5 9.5 0 0 1-14 0z" fill={colors.neutral0} />
          <Rect x={41} y={15} width={56} height={6} rx={3} fill={colors.text} opacity={0.85} />
          <Rect x={41} y={26} width={34} height={5} rx={2.5} fill={colors.gray100} opacity={0.7} />
          <Rect x={12} y={44} width={120} height={88} rx={10} fill={`url(#${sky})`} />
          <Circle cx={104} cy={67} r={10} fill={colors.yellow100} />
          <Path d="M54 132l38-38q4-4 8 0l32 30a10 10 0 0 1-10 8z" fill={colors.blue800} opacity={0.55} />
          <Path d="M12 116l36-36q4-4 8 0l52 52H22a10 10 0 0 1-10-10z" fill={colors.blue900} />
          <Path d="M38 90l10-10q4-4 8 0l10 10-8 4-6-5-6 5z" fill={colors.neutral0} />
          <Rect x={46} y={144} width={62} height={6} rx={3} fill={colors.gray100} opacity={0.7} />
          <Rect x={46} y={156} width={40} height={6} rx={3} fill={colors.gray100} opacity={0.7} />
          <Path d="M124 160l-7-7a4.3 4.3 0 0 1 7-5 4.3 4.3 0 0 1 7 5z" fill={colors.red400} />
        </Card>

        <Card x={216} y={42} width={68} height={66} tilt={8}>
          <Rect x={11} y={11} width={30} height={6} rx={3} fill={colors.primary} />
          <Path
            d="M14 29h42M14 41h42M14 53h28"
            stroke={colors.gray100}
            strokeWidth={5.5}
            strokeLinecap="round"
            strokeDasharray="0.01 13.3"
          />
          <Circle cx={47} cy={46} r={11} fill={colors.secondary} />
          <Path
            d="M42 46l3.5 3.5L52 43"
            fill="none"
            stroke={colors.onPrimary}
            strokeWidth={2.4}
            strokeLinecap="round"
          />
        </Card>

        <Card x={40} y={208} width={80} height={64} tilt={-9}>
          {[14, 24, 19, 38].map((bar, index) => (
            <Rect
              key={bar}
              x={13 + index * 15}
              y={52 - bar}
              width={9}
              height={bar}
              rx={3.5}
              fill={index === 3 ? colors.secondary : colors.primary}
            />
          ))}
        </Card>
      </Svg>

      {networks.map(({ provider, angle, size }) => {
        const turn = (angle * Math.PI) / 180;
        const left = (MIDDLE + ORBIT * Math.sin(turn) - size / 2) * scale;
        const top = (MIDDLE - ORBIT * Math.cos(turn) - size / 2) * scale;
        return (
          <View key={provider} style={[styles.network, { left, top }]}>
            <NetworkMark provider={provider} size={(size * side) / normalize(SIDE)} />
          </View>
        );
      })}
    </View>
  );
}

type CardProps = Record<'x' | 'y' | 'width' | 'height' | 'tilt', number> & { children: ReactNode };

/** Its shadow is drawn in steps: a blur would cost the first screen too much on a phone. */
function Card({ x, y, width, height, tilt, children }: CardProps) {
  const colors = useTheme();
  return (
    <G transform={`translate(${x} ${y}) rotate(${tilt} ${width / 2} ${height / 2})`}>
      {[0, 2, 4, 6, 8].map(spread => (
        <Rect
          key={spread}
          x={-spread}
          y={5 - spread}
          width={width + 2 * spread}
          height={height + 2 * spread}
          rx={16 + spread}
          fill={colors.onPrimary}
          opacity={0.018}
        />
      ))}
      <Rect width={width} height={height} rx={16} fill={colors.card} stroke={colors.border} />
      {children}
    </G>
  );
}

const styles = StyleSheet.create({ stage: { alignSelf: 'center' }, network: { position: 'absolute' } });
