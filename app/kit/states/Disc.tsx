import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { normalize, radii, useTheme } from '@/foundation/theme';
import { tones, type Tone } from '../base/tones';

interface Props {
  icon?: IconName;
  tone?: Tone;
  /** In design points: 72 above a message, 40 at the start of a row. */
  size?: number;
  /** In place of the icon. */
  children?: ReactNode;
}

/** An icon on a round, soft fill. */
export function Disc({ icon, tone = 'accent', size = 72, children }: Props) {
  const colors = useTheme();
  const { ink, fill } = tones[tone];
  const side = normalize(size);
  return (
    <View style={[styles.disc, { width: side, height: side, backgroundColor: colors[fill] }]}>
      {children ?? (icon && <Icon name={icon} size={Math.round(8 + size * 0.3)} color={ink} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: radii.round },
});
