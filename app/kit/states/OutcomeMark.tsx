import { StyleSheet, View } from 'react-native';
import { normalize } from '@/foundation/theme';
import { Indicator } from '../notices/Indicator';
import { Disc } from './Disc';

export type Outcome = 'pending' | 'succeeded' | 'failed';

const SIZE = 100;

const looks = {
  succeeded: { icon: 'check', tone: 'success' },
  failed: { icon: 'x', tone: 'error' },
} as const;

/** The large picture on a card that reports on work under way. It keeps its size; the text below it says the same. */
export function OutcomeMark({ outcome }: { outcome: Outcome }) {
  return (
    <View style={styles.place}>
      {outcome === 'pending' ? <Indicator size={56} /> : <Disc size={SIZE} {...looks[outcome]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: normalize(SIZE), alignItems: 'center', justifyContent: 'center' },
});
