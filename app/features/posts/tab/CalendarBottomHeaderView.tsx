import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { postsSelectedLabelsChange } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Label } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton, LabelsList, Searchbar } from '@/kit';
import { PostFilterStatus, type PostFilterStatusProps } from './PostFilterStatus';

interface Props extends PostFilterStatusProps {
  searchText: string;
  onSearchTextChange: (text: string) => void;
}

/** The filter's summary, the search field, and the labels of the posts in view. */
export function CalendarBottomHeaderView({ searchText, onSearchTextChange, ...status }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const labels = useAppSelector(state => state.labels.post);
  const selectedLabels = useAppSelector(state => state.posts.selectedLabels);
  const [showsLabels, setShowsLabels] = useState(false);
  const hasLabels = Boolean(labels?.length);
  const isFiltered = selectedLabels.length > 0;

  const toggle = ({ id }: Label) => {
    const others = selectedLabels.filter(selected => !sameId(selected, id));
    dispatch(postsSelectedLabelsChange(others.length < selectedLabels.length ? others : [...others, id]));
  };

  return (
    <View>
      <View style={styles.row}>
        <PostFilterStatus {...status} />
        <View style={sharedStyles.fill}>
          <Searchbar
            placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
            value={searchText}
            onChangeText={onSearchTextChange}
          />
        </View>
        {hasLabels && (
          <IconButton
            icon="tag"
            color={isFiltered ? 'link' : 'textMuted'}
            label={translate(AppStrings.MEDIA_LABELS)}
            aria-expanded={showsLabels}
            onPress={() => setShowsLabels(!showsLabels)}
            style={styles.labelsButton}
          />
        )}
      </View>
      {hasLabels && showsLabels && (
        <LabelsList
          labels={labels}
          selectedLabelsIds={selectedLabels}
          onLabelPress={toggle}
          contentContainerStyle={styles.labels}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.xs,
  },
  // Its icon stands in line with the one above it.
  labelsButton: { marginLeft: -spacing.xs, marginRight: -spacing.md },
  labels: { paddingHorizontal: spacing.xl },
});
