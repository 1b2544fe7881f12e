import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { deleteLabel, editLabel, getLabels } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, wentThrough, type Result } from '@/core/request';
import { showError } from '@/foundation/banners';
import { confirmDeletion } from '@/foundation/dialogs';
import type { Label } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { onLatest } from '@/foundation/rules/onLatest';
import { labelsType } from '@/foundation/tables/labels';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Searchbar } from '../../fields/Searchbar';
import { EmptyPlaceholder } from '../../notices/EmptyPlaceholder';
import { Indicator } from '../../notices/Indicator';
import { FailedState } from '../../states/FailedState';
import { LabelItem } from './LabelItem';

interface Props {
  isChosen: (label: Label) => boolean;
  onAddLabel: (label: Label) => void;
  onDeleted: (label: Label) => void;
}

/** All labels of the workspace. Renaming, recolouring and deleting go to the service at once. */
export function ManageLabels({ isChosen, onAddLabel, onDeleted }: Props) {
  const dispatch = useAppDispatch();
  const labels = useAppSelector(state => state.labels.labels);
  const [search, setSearch] = useState('');
  const [loadError, setLoadError] = useState<string>();
  const isMissing = labels === undefined;

  // The store may lack labels from colleagues, and new ones that reached the service with a post.
  useEffect(() => {
    void dispatch(getLabels()).then(result => failed(result) && setLoadError(firstError(result)));
  }, [dispatch]);

  const reload = async () => {
    const result = await dispatch(getLabels());
    if (failed(result)) showError(firstError(result));
  };

  const finish = async (result: Result) => {
    if (wentThrough(result)) await reload();
    // The change may have gone through all the same.
    else if (result) void dispatch(getLabels());
  };

  // The service takes only a whole label, so what was edited goes on top of the latest one.
  const edit = async (label: Label, edited: Label) => {
    const present = await dispatch(getLabels());
    if (!wentThrough(present)) return;
    const latest = present.payload.data.data.find(({ id }) => sameId(id, label.id)) ?? label;
    await finish(await dispatch(editLabel(onLatest(label, edited, latest))));
  };

  const remove = async (label: Label) => {
    if (!(await confirmDeletion(AppStrings.LABELS_DELETE_LABEL, AppStrings.LABELS_DELETE_LABEL_DESCRIPTION))) return;
    // Whichever type is named, the service also takes the label off posts and posting times.
    const result = await dispatch(deleteLabel(label.id, labelsType.medium));
    if (succeeded(result)) onDeleted(label);
    await finish(result);
  };

  return (
    <View style={styles.view}>
      <Searchbar
        placeholder={AppStrings.LABELS_SEARCH_LABEL}
        value={search}
        onChangeText={setSearch}
        style={styles.search}
      />
      {isMissing &&
        (loadError ? (
          <FailedState compact message={loadError} onRetry={reload} />
        ) : (
          <Indicator style={sharedStyles.fill} />
        ))}
      {labels && (
        <FlatList
          data={labels.filter(({ name }) => name && name.includes(search))}
          keyExtractor={label => String(label.id)}
          keyboardShouldPersistTaps="handled"
          // Android would take the keyboard from a row that is being edited.
          removeClippedSubviews={false}
          contentContainerStyle={styles.rows}
          ListEmptyComponent={<EmptyPlaceholder compact description={AppStrings.PLACEHOLDERS_NO_RESULTS_FOUND} />}
          renderItem={({ item: label }) => (
            <LabelItem
              label={label}
              allLabels={labels}
              selected={isChosen(label)}
              onAddLabel={() => onAddLabel(label)}
              onEdit={edited => edit(label, edited)}
              onDelete={() => remove(label)}
            />
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // A height of its own, so that the search field stays under the finger while the list gets shorter.
  view: { height: normalize(380), flexShrink: 1 },
  search: { marginHorizontal: spacing.xl, marginBottom: spacing.sm },
  rows: { flexGrow: 1, paddingBottom: spacing.md },
});
