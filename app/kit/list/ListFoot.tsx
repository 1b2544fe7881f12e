import { StyleSheet, View } from 'react-native';
import { normalize } from '@/foundation/theme';
import { Indicator } from '../notices/Indicator';
import { FailedState } from '../states/FailedState';
import type { Paging } from './usePaging';

/** Keeps its height while more can come, so that nothing jumps when the spinner appears. */
export function ListFoot({ paging }: { paging: Paging }) {
  if (!paging.hasMore) return null;
  if (paging.failed === 'more') return <FailedState compact message={paging.error} onRetry={paging.more} />;
  return <View style={styles.foot}>{paging.loading === 'more' && <Indicator size={24} />}</View>;
}

const styles = StyleSheet.create({
  foot: { height: normalize(60), alignItems: 'center', justifyContent: 'center' },
});
