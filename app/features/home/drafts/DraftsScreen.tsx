import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { CREATE_BUTTON_CLEARANCE, spacing } from '@/foundation/theme';
import { FailedState, LoadingShapes, Screen } from '@/kit';
import { PagedList } from '@/kit/list';
import { DraftItem } from './DraftItem';
import { useDrafts } from './useDrafts';

/** All draft ideas. The dashboard beneath has loaded them. */
export function DraftsScreen() {
  const { posts, failure, reload } = useDrafts();
  const isLoading = useAppSelector(state => state.drafts.draftsLoading);

  const standIn = () => {
    if (isLoading) return <LoadingShapes kind="cards" gap={spacing.md} />;
    return failure ? <FailedState message={failure} onRetry={reload} /> : <></>;
  };

  return (
    <Screen edges={[]}>
      <PagedList
        items={isLoading ? [] : posts}
        keyOf={({ id }) => id}
        renderItem={post => <DraftItem post={post} />}
        empty={standIn()}
        gap={spacing.md}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.xl - spacing.md / 2, paddingBottom: CREATE_BUTTON_CLEARANCE },
});
