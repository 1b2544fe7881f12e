import { StyleSheet } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { normalize, spacing, useTheme } from '@/foundation/theme';
import { Spoken } from '@/kit';
import { AppMark } from '../AppMark';

const letters = [
  'M3 5v29M17 14 4 26m5-4 9 12',
  'M45 14v20m0-10a10 10 0 1 0 0 .01',
  'M54 14l8.5 20L71 14',
  'M98 24a10 10 0 1 0 0 .01',
  'M107 14v20m0-10a10 10 0 0 1 10-10',
  'M126 14v20',
].join('');

export function Logo() {
  const colors = useTheme();
  return (
    <Spoken text="Kavori" style={styles.row}>
      <AppMark size={40} />
      <Svg aria-hidden width={normalize(104)} height={normalize(32)} viewBox="0 0 130 40">
        <Path
          d={letters}
          fill="none"
          stroke={colors.text}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Circle cx={126} cy={5} r={3.4} fill={colors.secondary} />
      </Svg>
    </Spoken>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: spacing.md },
});
