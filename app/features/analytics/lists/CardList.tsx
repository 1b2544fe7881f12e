import { StyleSheet } from 'react-native';
import { CREATE_BUTTON_CLEARANCE, spacing } from '@/foundation/theme';
import { PagedList, type PagedListProps, type Paging } from '@/kit/list';

/** Until the first page has come, the slice holds the answer to an earlier question. */
export const isAnswered = ({ loading, failed }: Paging) => loading !== 'first' && failed !== 'first';

/** The five lists of the analytics. Their heads reach a little beyond the cards, for the icons at their end. */
export function CardList<Item>(props: PagedListProps<Item>) {
  return <PagedList shapes="cards" gap={spacing.md} contentContainerStyle={styles.content} {...props} />;
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.xl - spacing.md / 2, paddingBottom: CREATE_BUTTON_CLEARANCE },
});
