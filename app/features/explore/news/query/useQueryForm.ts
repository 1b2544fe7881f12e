import { useState } from 'react';
import { useAppDispatch, useFormWorkspace } from '@/core/hooks';
import { inWorkspace, wentThrough } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';
import {
  createQuery,
  editQuery,
  getQueries,
  queryFields,
  selectQuery,
  type NewsSearch,
  type QueryValues,
} from '../../actions/news';
import { useWords } from '../../words/useWords';

type Fields = Omit<QueryValues, 'includeDomains' | 'excludeDomains'>;

/** An unsaved search that was made from a saved query has its `id`, and is saved over it. */
export function useQueryForm(query: NewsSearch | undefined, close: () => void) {
  const dispatch = useAppDispatch();
  const { workspaceId, isCurrent } = useFormWorkspace();
  const id = query?.id;
  const include = useWords(query?.domains);
  const exclude = useWords(query?.exclude_domains);
  const [fields, setFields] = useState<Fields>({
    name: query?.name,
    keywords: query?.keywords,
    language: query?.language,
    startDate: query?.date_from,
    endDate: query?.date_to,
    sort: query?.sort,
  });

  const readValues = () => ({ ...fields, includeDomains: include.takeIn(), excludeDomains: exclude.takeIn() });

  async function save() {
    const values = readValues();
    if (!values.name) return showError(translate(AppStrings.NEWS_NAME_CANNOT_BE_BLANK));
    if (!values.keywords) return showError(translate(AppStrings.NEWS_KEYWORDS_CANNOT_BE_BLANK));

    const isNew = id === undefined;
    const change = isNew ? createQuery(values) : editQuery({ ...values, id });
    const result = await dispatch(inWorkspace(workspaceId, change));
    if (!wentThrough(result)) return;
    showSuccess(
      translate(isNew ? AppStrings.NEWS_QUERY_SUCCESSFULLY_SAVED : AppStrings.NEWS_QUERY_SUCCESSFULLY_EDITED),
    );
    close();
    if (!isCurrent) return;
    void dispatch(getQueries());
    dispatch(selectQuery(result.payload.data));
  }

  function search() {
    close();
    dispatch(selectQuery({ id, ...queryFields(readValues()), isSaved: false }));
  }

  const change = (changes: Fields) => setFields(held => ({ ...held, ...changes }));

  return { fields, change, include, exclude, save, search };
}
