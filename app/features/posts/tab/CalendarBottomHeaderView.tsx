import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { postsSelectedLabelsChange } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Label } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { normalize, sharedStyles, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton, LabelsList, Searchbar, useColumn } from '@/kit';
import { PostFilterStatus, type PostFilterStatusProps } from './PostFilterStatus';

/** What the status and the search field need for their texts. Without room for both, each takes a line of its own. */
const STATUS_WIDTH = normalize(128);
const SEARCH_WIDTH = normalize(176);

interface Props extends PostFilterStatusProps {
  searchText: string;
  onSearchTextChange: (text: string) => void;
}

/** The filter's summary, the search field, and the labels of the posts in view. */
export function CalendarBottomHeaderView({ searchText, onSearchTextChange, ...status }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { fontScale } = useColumn();
  const { post: inView = [], labels: all = [] } = useAppSelector(state => state.labels);
  const selectedLabels = useAppSelector(state => state.posts.selectedLabels);
  const [showsLabels, setShowsLabels] = useState(false);
  const isFiltered = selectedLabels.length > 0;
  // A chosen label stays: in a month without it, nothing else could take the choice back.
  const isOutOfView = ({ id }: Label) =>
    selectedLabels.some(selected => sameId(selected, id)) && !inView.some(label => sameId(label.id, id));
  const labels = isFiltered ? [...inView, ...all.filter(isOutOfView)] : inView;
  const hasLabels = labels.length > 0;

  const toggle = ({ id }: Label) => {
    const others = selectedLabels.filter(selected => !sameId(selected, id));
    dispatch(postsSelectedLabelsChange(others.length < selectedLabels.length ? others : [...others, id]));
  };

  return (
    <View>
      <View style={styles.row}>
        <View style={[styles.status, { flexBasis: STATUS_WIDTH * fontScale }]}>
          <PostFilterStatus {...status} />
        </View>
        <View style={[styles.search, { flexBasis: SEARCH_WIDTH * fontScale }]}>
          <Searchbar
            placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
            value={searchText}
            onChangeText={onSearchTextChange}
            style={sharedStyles.fill}
          />
          {/* The room stays without labels too, or the search field would change its width from month to month. */}
          <View style={styles.labelsButton}>
            {hasLabels && (
              <IconButton
                icon="tag"
                color="textMuted"
                label={translate(AppStrings.MEDIA_LABELS)}
                aria-expanded={showsLabels}
                isInUse={isFiltered}
                onPress={() => setShowsLabels(!showsLabels)}
              />
            )}
          </View>
        </View>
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
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.sm,
    rowGap: spacing.xs,
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.xs,
  },
  status: { flexGrow: 1 },
  search: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  // Its icon stands in line with the one above it.
  labelsButton: { width: TAP_TARGET, marginLeft: -spacing.xs, marginRight: -spacing.md },
  labels: { paddingHorizontal: spacing.xl },
});
