import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded, wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import { confirmDeletion } from '@/foundation/dialogs';
import type { Id, NewsQuery } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CancelAndSave, EmptyPlaceholder, FailedState, FormScreen, IconButton, Indicator, Radio } from '@/kit';
import { usePaging } from '@/kit/list';
import { deleteQuery, getQueries, selectQuery } from '../../actions/news';

export function QueryFilters({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const queries = useAppSelector(state => state.explore.queries);
  const selected = useAppSelector(state => state.explore.selectedQuery);
  const [picked, setPicked] = useState<NewsQuery>();
  const chosen = picked ?? selected;
  const { failed, error, reload } = usePaging({ load: () => dispatch(getQueries()) });

  /** Whichever query is deleted, the first one left is selected at once. */
  async function remove(id: Id) {
    if (!(await confirmDeletion(AppStrings.NEWS_DELETE_QUERY, AppStrings.NEWS_DELETE_QUERY_DESCRIPTION))) return;
    // The query may be gone all the same.
    if (!wentThrough(await dispatch(deleteQuery(id)))) return void dispatch(getQueries());
    showSuccess(translate(AppStrings.NEWS_QUERY_DELETED));
    setPicked(undefined);
    const reloaded = await dispatch(getQueries());
    if (reloaded) dispatch(selectQuery(succeeded(reloaded) ? reloaded.payload.data[0] : undefined));
  }

  const save = () => {
    dispatch(selectQuery(chosen));
    onClose();
  };

  return (
    <FormScreen footer={<CancelAndSave onCancel={onClose} onSave={save} />}>
      {!queries &&
        (failed ? <FailedState message={error} onRetry={reload} /> : <Indicator style={sharedStyles.fill} />)}
      {queries?.length === 0 && (
        <EmptyPlaceholder icon="search" description={AppStrings.PLACEHOLDERS_NO_RESULTS_FOUND} />
      )}
      <View role="radiogroup" aria-label={translate(AppStrings.EXPLORE_QUERIES)}>
        {queries?.map(query => (
          <QueryItem
            key={query.id}
            query={query}
            checked={sameId(query.id, chosen?.id)}
            onPress={() => setPicked(query)}
            onDeleteQuery={remove}
          />
        ))}
      </View>
    </FormScreen>
  );
}

interface ItemProps {
  query: NewsQuery;
  checked: boolean;
  onPress: () => void;
  onDeleteQuery: (id: Id) => Promise<void>;
}

function QueryItem({ query: { id, name }, checked, onPress, onDeleteQuery }: ItemProps) {
  const { translate } = useTranslation();
  return (
    <View style={sharedStyles.row}>
      <Radio noTranslation text={name} isChecked={checked} onPress={onPress} containerStyle={sharedStyles.fill} />
      {id !== undefined && (
        <IconButton
          icon="trash"
          size={20}
          color="textMuted"
          label={translate(AppStrings.APP_REMOVE_NAME, { name })}
          onPress={() => onDeleteQuery(id)}
        />
      )}
    </View>
  );
}
