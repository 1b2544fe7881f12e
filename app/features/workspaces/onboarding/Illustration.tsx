import { View } from 'react-native';
import { LinearGradient } from '@/device/gradient';
import { Icon, NetworkMark, type IconName } from '@/foundation/icons';
import type { Network } from '@/foundation/records';
import { normalize, radii, themedStyles, useTheme, type PaletteKey } from '@/foundation/theme';

const RADIUS = 78;

/** The places on the outer ring: degrees clockwise from the right, and design points. */
const places: { angle: number; size: number; fill: PaletteKey }[] = [
  { angle: 208, size: 38, fill: 'yellow100' },
  { angle: 320, size: 32, fill: 'red100' },
  { angle: 22, size: 40, fill: 'platform100' },
  { angle: 144, size: 30, fill: 'blue100' },
];

const motifs = {
  questions: { centre: 'smile', around: ['lightbulb', 'heart', 'trendingUp', 'messageCircle'] },
  creation: { centre: 'briefcase', around: ['calendarDays', 'images', 'users', 'chartColumn'] },
  accounts: { centre: 'link', around: ['instagram', 'youtube', 'facebook', 'linkedin'] },
  choice: { centre: 'layoutGrid', around: ['briefcase', 'star', 'users', 'compass'] },
} satisfies Record<string, { centre: IconName; around: (IconName | Network)[] }>;

export type Motif = keyof typeof motifs;

function placed(angle: number, size: number) {
  const turn = (angle * Math.PI) / 180;
  const offset = (share: number) => normalize(RADIUS * (1 + share) - size / 2);
  return { left: offset(Math.cos(turn)), top: offset(Math.sin(turn)), width: normalize(size), height: normalize(size) };
}

/** Drawn, so that it follows the scheme and is there offline. */
export function Illustration({ motif }: { motif: Motif }) {
  const colors = useTheme();
  const styles = useStyles();
  const { centre, around } = motifs[motif];

  return (
    <View aria-hidden style={styles.picture}>
      <View style={styles.ring} />
      <View style={styles.halo}>
        <LinearGradient
          colors={colors.gradientColors}
          start={{ x: 0, y: 0 }}
          end={{ x: 1.3, y: 1.3 }}
          style={styles.tile}
        >
          <Icon name={centre} size={32} color="onPrimary" />
        </LinearGradient>
      </View>
      {places.map(({ angle, size, fill }, index) => {
        const name = around[index];
        return (
          name && (
            <View
              key={name}
              style={[styles.satellite, placed(angle, size), motif !== 'accounts' && { backgroundColor: colors[fill] }]}
            >
              {motif === 'accounts' ? (
                <NetworkMark provider={name} size={size} />
              ) : (
                <Icon name={name} size={size / 2} color="labelTextColor" />
              )}
            </View>
          )
        );
      })}
    </View>
  );
}

const useStyles = themedStyles(colors => {
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  const circle = (side: number) => ({ width: normalize(side), height: normalize(side), borderRadius: radii.round });
  return {
    picture: { ...centred, ...circle(2 * RADIUS), alignSelf: 'center' },
    ring: { ...circle(2 * RADIUS), position: 'absolute', borderWidth: 1.5, borderColor: colors.primary, opacity: 0.3 },
    halo: { ...centred, ...circle(112), backgroundColor: colors.shadowColor2 },
    tile: { ...centred, ...circle(68), borderRadius: radii.xl },
    satellite: { ...centred, position: 'absolute', borderRadius: radii.round },
  };
});
