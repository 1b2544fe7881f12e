import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CREATE_BUTTON_CLEARANCE, spacing, TAP_TARGET } from '@/foundation/theme';
import { Text } from '@/kit';
import { PagedList, type PagedListProps } from '@/kit/list';

interface Props<Item> extends Pick<PagedListProps<Item>, 'items' | 'keyOf' | 'renderItem' | 'paging' | 'empty'> {
  /** Lines of controls above the cards. They stay through all states of the list. */
  children: ReactNode;
  /** The last line: a `StatusLine`. */
  status: ReactNode;
}

/** The list of each of the three tabs: two columns of cards, each as high as its content. */
export function CardGrid<Item>({ children, status, ...list }: Props<Item>) {
  return (
    <PagedList
      {...list}
      columns={2}
      gap={spacing.md}
      shapes="tiles"
      header={<View style={styles.controls}>{children}</View>}
      action={<View style={styles.status}>{status}</View>}
      contentContainerStyle={styles.list}
    />
  );
}

export function ControlLine({ children }: { children: ReactNode }) {
  return <View style={styles.line}>{children}</View>;
}

/** What the list shows, with the controls that act on it. */
export function StatusLine({ title, note, children }: { title?: string; note?: string; children?: ReactNode }) {
  return (
    <View style={styles.statusLine}>
      <View style={styles.statusTexts}>
        {title ? (
          <Text variant="h2" numberOfLines={1}>
            {title}
          </Text>
        ) : null}
        {note ? <Text variant="caption">{note}</Text> : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: CREATE_BUTTON_CLEARANCE },
  controls: { padding: spacing.md, paddingBottom: spacing.xs, gap: spacing.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  status: { flex: 1, paddingLeft: spacing.md },
  statusLine: { minHeight: TAP_TARGET, flexDirection: 'row', alignItems: 'center' },
  statusTexts: { flex: 1 },
});
