import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { CREATE_BUTTON_CLEARANCE, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, EmptyPlaceholder, FailedState, LoadingShapes, navigate, Screen } from '@/kit';
import { PagedList } from '@/kit/list';
import { DraftItem } from './DraftItem';
import { useDrafts } from './useDrafts';

/** All draft ideas. The dashboard beneath has loaded them. */
export function DraftsScreen() {
  const { posts, failure, reload } = useDrafts();
  const isLoading = useAppSelector(state => state.drafts.draftsLoading);

  const standIn = () => {
    if (isLoading) return <LoadingShapes kind="cards" gap={spacing.md} />;
    if (failure) return <FailedState message={failure} onRetry={reload} />;
    return (
      <EmptyPlaceholder icon="lightbulb" description={AppStrings.HOME_ADD_FIRST_DRAFT}>
        <Button buttonType="tertiary" title={AppStrings.HOME_ADD_NEW} onPress={() => navigate('NewDraftScreen')} />
      </EmptyPlaceholder>
    );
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
