import { FlashList, type FlashListRef } from '@shopify/flash-list';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isBrowser } from '@/device/platform';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, type TextKey } from '@/i18n';
import { Text } from '../base/Text';
import { EmptyPlaceholder } from '../notices/EmptyPlaceholder';
import { FailedState } from '../states/FailedState';
import { LoadingShapes, type ShapeKind } from '../states/LoadingShapes';
import { Cell } from './Cell';
import { ListFoot } from './ListFoot';
import { ReloadRow } from './ReloadRow';
import { itemRowKey, type KeyOf, type Row, rowsOf, type Section } from './rows';
import type { Paging } from './usePaging';
import { usePullToReload } from './usePullToReload';

/** The next page is asked for when the end is this many list heights away. */
const END_THRESHOLD = 1.5;

export interface PagedListHandle {
  /**
   * Scrolls the record with this key to `margin` below the list's top edge, together with a section title right above
   * it. Does nothing if the list doesn't show the record.
   */
  scrollToRow: (key: string | number, options?: { animated?: boolean; margin?: number }) => void;
}

export interface PagedListProps<Item> {
  items?: readonly Item[];
  /** In place of `items`. Records that arrive further up then move nothing for a user who has scrolled down. */
  sections?: readonly Section<Item>[];
  keyOf: KeyOf<Item>;
  /** Rows are reused for other records, so what a row keeps in `useState` would turn up on another record. */
  renderItem: (item: Item, index: number) => ReactNode;
  /** In place of the plain title above each section. */
  renderHead?: (section: Section<Item>) => ReactNode;
  /** The kind of row that the record has, so that a row is only reused for another of its kind. */
  typeOf?: (item: Item) => string;
  /** From `usePaging` or `usePages`. Records that are simply there need none. */
  paging?: Paging;
  /** Marks records that don't come from the service, such as a running upload. They show even without a first page. */
  isLocal?: (item: Item) => boolean;
  /** Stays through all states, so a search field in it keeps its focus. */
  header?: ReactNode;
  /** A small control at the right, between the header and the records. The browser's "Reload" shares its row. */
  action?: ReactNode;
  /** Shown once the service has answered that there are no records. */
  empty?: TextKey | ReactElement;
  /** Shown while the first page loads. */
  shapes?: ShapeKind | ReactElement;
  /** With more than one, each record goes into the shortest column. */
  columns?: number;
  /** Around and between the records. */
  gap?: number;
  /** Set it to false in a sheet, which closes when it is pulled down. */
  canReload?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<PagedListHandle>;
}

/** Fills its parent, which must have a height: in a sheet, a tall one. */
export function PagedList<Item>(props: PagedListProps<Item>) {
  const { items, sections, keyOf, renderItem, renderHead, typeOf, paging, header, action, contentContainerStyle } =
    props;
  const { empty = AppStrings.PLACEHOLDERS_NO_RESULTS_FOUND, shapes = 'rows', columns = 1, gap = 0, ref } = props;
  const list = useRef<FlashListRef<Row<Item>>>(null);

  // Until the first page has come, a slice still holds the answer to an earlier query.
  const isUnanswered = paging?.loading === 'first' || paging?.failed === 'first';
  const heldRows = rowsOf(items ?? [], sections ?? [], keyOf);
  const rows = isUnanswered ? heldRows.filter(row => 'item' in row && props.isLocal?.(row.item)) : heldRows;
  const reload = props.canReload === false ? undefined : paging?.reload;
  const refreshControl = usePullToReload(reload);
  const wantsMore = paging?.hasMore === true && !paging.loading && !paging.failed;

  const loadIfNearEnd = useEffectEvent(() => {
    if (rows.length === 0 || (list.current && isNearEnd(list.current))) void paging?.more();
  });
  // The list reports its end only once. That may have happened during a reload, or the page brought nothing to show.
  useEffect(() => {
    if (!wantsMore) return;
    const frame = requestAnimationFrame(loadIfNearEnd);
    return () => cancelAnimationFrame(frame);
  }, [wantsMore, paging?.answers]);

  useEffect(() => list.current?.scrollToTop(), [paging?.key]);

  useImperativeHandle(ref, () => ({
    scrollToRow(key, { animated = true, margin = 0 } = {}) {
      const found = rows.findIndex(row => row.key === itemRowKey(key));
      if (found < 0) return;
      const above = rows[found - 1];
      const index = above && 'section' in above ? found - 1 : found;
      void list.current?.scrollToIndex({ index, animated, viewOffset: -margin });
    },
  }));

  const standIn = () => {
    if (paging?.failed === 'first') return <FailedState message={paging.error} onRetry={paging.reload} />;
    if (paging?.failed) return null;
    if (paging?.loading === 'first' || paging?.hasMore) {
      return typeof shapes === 'string' ? <LoadingShapes kind={shapes} columns={columns} gap={gap} /> : shapes;
    }
    return typeof empty === 'string' ? <EmptyPlaceholder description={empty} /> : empty;
  };

  const foot = () => {
    if (isUnanswered) return rows.length > 0 ? standIn() : null;
    return paging ? <ListFoot paging={paging} /> : null;
  };

  const cell = { padding: gap / 2 };
  const renderRow = ({ item: row }: { item: Row<Item> }) => (
    <View style={cell}>
      {'item' in row
        ? renderItem(row.item, row.index)
        : (renderHead?.(row.section) ?? plainHead(row.section.title, gap))}
    </View>
  );

  return (
    <View style={sharedStyles.fill}>
      <FlashList
        ref={list}
        data={rows}
        renderItem={renderRow}
        // A record that another query brings too is a new row: the list must not follow it to its new place.
        keyExtractor={row => `${paging?.key} ${row.key}`}
        getItemType={row => ('item' in row ? typeOf?.(row.item) : 'head')}
        CellRendererComponent={Cell}
        numColumns={columns}
        masonry={columns > 1}
        onEndReached={() => wantsMore && void paging.more()}
        onEndReachedThreshold={END_THRESHOLD}
        // In a list without section titles, what a reload adds at the top would then stay out of sight.
        maintainVisibleContentPosition={sections ? undefined : notMaintained}
        keyboardShouldPersistTaps="handled"
        // With `on-drag`, a browser takes the focus from a field at every scroll, even one that the list itself causes.
        keyboardDismissMode={isBrowser ? 'none' : 'on-drag'}
        refreshControl={refreshControl}
        ListHeaderComponent={
          <View style={{ marginHorizontal: -gap / 2 }}>
            {header}
            {/* Where the first page is missing, its `FailedState` has a button already. */}
            <ReloadRow action={action} onReload={paging?.failed === 'first' ? undefined : reload} />
          </View>
        }
        ListEmptyComponent={standIn()}
        ListFooterComponent={foot()}
        contentContainerStyle={[
          { paddingHorizontal: gap / 2, paddingBottom: gap / 2 },
          rows.length === 0 && styles.roomForMessage,
          contentContainerStyle,
        ]}
      />
    </View>
  );
}

const notMaintained = { disabled: true };

function isNearEnd<Item>(list: FlashListRef<Item>) {
  const { height } = list.getWindowSize();
  const end = list.getFirstItemOffset() + list.getChildContainerDimensions().height;
  return height > 0 && end - list.getAbsoluteLastScrollOffset() - height <= END_THRESHOLD * height;
}

/** In line with rows that reach from edge to edge, or with cards that keep a gap. */
const plainHead = (title: string, gap: number) => (
  <Text variant="subheading" role="heading" aria-level={2} style={[styles.head, gap > 0 && styles.aboveCards]}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  roomForMessage: { flexGrow: 1 },
  head: { paddingHorizontal: spacing.xl, paddingTop: spacing.lg, paddingBottom: spacing.sm },
  aboveCards: { paddingHorizontal: 0, paddingTop: spacing.sm, paddingBottom: 0 },
});
