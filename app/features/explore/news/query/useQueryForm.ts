import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded, wentThrough } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { showError, showSuccess } from '@/foundation/banners';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { onLatest } from '@/foundation/rules/onLatest';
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

const valuesOf = (query: NewsSearch | undefined): QueryValues => ({
  name: query?.name,
  keywords: query?.keywords,
  language: query?.language,
  startDate: query?.date_from,
  endDate: query?.date_to,
  sort: query?.sort,
  includeDomains: query?.domains ?? [],
  excludeDomains: query?.exclude_domains ?? [],
});

const fieldsIn = (query: NewsSearch | undefined) => queryFields(valuesOf(query));

/** An unsaved search that was made from a saved query has its `id`, and is saved over it. */
export function useQueryForm(query: NewsSearch | undefined, close: () => void) {
  const dispatch = useAppDispatch();
  const id = query?.id;
  const { isCurrent, send } = useFormWorkspace({ isNew: id === undefined });
  const include = useWords(query?.domains);
  const exclude = useWords(query?.exclude_domains);
  const [fields, setFields] = useState<Fields>(() => valuesOf(query));

  // The query before the user's changes. A search that was made from a saved query already holds some.
  const saved = useAppSelector(state => state.explore.queries);
  const [shown] = useState(() => (query?.isSaved === false ? saved?.find(other => sameId(other.id, id)) : query));

  const readValues = () => ({ ...fields, includeDomains: include.takeIn(), excludeDomains: exclude.takeIn() });

  async function sendEdit(queryId: Id, values: QueryValues) {
    const present = await send(getQueries());
    if (!succeeded(present)) return present;
    const latest = shown && (present.payload.data.find(other => sameId(other.id, queryId)) ?? shown);
    return send(editQuery(queryId, onLatest(fieldsIn(shown), queryFields(values), fieldsIn(latest))));
  }

  async function save() {
    const values = readValues();
    if (!values.name) return showError(translate(AppStrings.NEWS_NAME_CANNOT_BE_BLANK));
    if (!values.keywords) return showError(translate(AppStrings.NEWS_KEYWORDS_CANNOT_BE_BLANK));

    const isNew = id === undefined;
    const result = await (isNew ? send(createQuery(values)) : sendEdit(id, values));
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
