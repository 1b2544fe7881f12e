import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, useTheme } from '@/foundation/theme';
import { Indicator } from '../notices/Indicator';

export type Outcome = 'pending' | 'succeeded' | 'failed';

const looks = {
  succeeded: { icon: 'check', ink: 'successText', fill: 'successSoft' },
  failed: { icon: 'x', ink: 'errorText', fill: 'errorSoft' },
} as const;

/** The large picture on a card that reports on work under way. It keeps its size; the text below it says the same. */
export function OutcomeMark({ outcome }: { outcome: Outcome }) {
  const colors = useTheme();
  if (outcome === 'pending') return <Indicator size={56} style={styles.disc} />;

  const { icon, ink, fill } = looks[outcome];
  return (
    <View style={[styles.disc, { backgroundColor: colors[fill] }]}>
      <Icon name={icon} size={48} color={ink} strokeWidth={2.4} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: normalize(100),
    height: normalize(100),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
});
