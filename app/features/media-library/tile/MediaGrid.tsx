import { StyleSheet } from 'react-native';
import { CREATE_BUTTON_CLEARANCE, spacing } from '@/foundation/theme';
import { PagedList, type PagedListProps } from '@/kit/list';

const GAP = spacing.sm;

/** Tiles in their own proportions. Reloading is off unless asked for, since pulling a sheet down closes it. */
export function MediaGrid<Item>(props: PagedListProps<Item>) {
  return (
    <PagedList columns={3} gap={GAP} shapes="tiles" canReload={false} contentContainerStyle={styles.grid} {...props} />
  );
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: spacing.xl - GAP / 2, paddingBottom: CREATE_BUTTON_CLEARANCE },
});
