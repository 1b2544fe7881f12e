import { useLayoutEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { usePaging, type Paging } from '@/kit/list';
import { labelsFor, postsFor, predictionsFor, timeslotsFor, type Question } from './question';

const keyOf = (asked: object | undefined) => JSON.stringify(asked);

/**
 * Asks the question at each `paging.reload()`, never by itself, and tells whether the slice holds its answer. As soon
 * as the question changes, `loading` is "first", so that no view shows the old posts under the new header.
 */
export function useAnswer(question: Question | undefined) {
  const dispatch = useAppDispatch();
  const [asked, setAsked] = useState<Question>();
  const [predicted, setPredicted] = useState('');
  const extras = useRef<Promise<unknown>>(undefined);
  // While a renewal runs, no further page is asked for, since it would continue the old posts. A newer renewal or a
  // reload ends it.
  const [renewal, setRenewal] = useState<object>();
  const dropFurtherPage = useRef<(_: undefined) => void>(undefined);
  const isPaged = asked !== undefined && !asked.range;
  const count = useAppSelector(state => (isPaged ? state.posts.posts?.posts.length : undefined));
  const total = useAppSelector(state => (isPaged ? state.posts.posts?.total : undefined));

  /** The posts don't wait for these requests, and nobody is told when they fail. */
  const loadExtras = (current: Question) => {
    const [predictions, timeslots] = [predictionsFor(current), timeslotsFor(current)];
    return Promise.all([
      dispatch(labelsFor(current)),
      predictions && dispatch(predictions).then(result => succeeded(result) && setPredicted(keyOf(predictions))),
      timeslots && dispatch(timeslots),
    ]);
  };

  const load = async (page: number) => {
    if (!asked) return undefined;
    const posts = dispatch(postsFor(asked, page));
    // A renewal drops a further page at once, though its call may take another minute to end.
    if (page > 0) return Promise.race([posts, new Promise<undefined>(drop => (dropFurtherPage.current = drop))]);
    setRenewal(undefined);
    extras.current = loadExtras(asked);
    return posts;
  };

  const paging = usePaging({ query: asked, load, count, total });
  const isAsked = asked !== undefined && keyOf(asked) === keyOf(question);

  /** Loads all held pages again in the background, so that the user keeps their place. */
  const renew = async () => {
    if (!isAsked) return;
    if (paging.loading === 'first' || paging.loading === 'reload' || paging.failed === 'first') return paging.reload();
    const thisRenewal = {};
    setRenewal(thisRenewal);
    dropFurtherPage.current?.(undefined);
    void loadExtras(asked);
    let renewed = 0;
    for (let page = 0; page === 0 || renewed < (count ?? 0); page++) {
      const result = await dispatch(postsFor(asked, page, renewed));
      if (!succeeded(result) || result.payload.data.posts.length === 0) break;
      renewed += result.payload.data.posts.length;
    }
    setRenewal(newest => (newest === thisRenewal ? undefined : newest));
  };

  // Timers hold on to `reload`. Whenever one calls it, it has to ask for what the tab shows by then.
  const latestAsk = useRef<() => Promise<void>>(undefined);
  useLayoutEffect(() => {
    latestAsk.current = async () => {
      if (!isAsked) return setAsked(question);
      await paging.reload();
      await extras.current;
    };
    return () => (latestAsk.current = undefined);
  });
  const [reload] = useState(() => async () => latestAsk.current?.());

  const { key, answers, more } = paging;
  const hasMore = isAsked && paging.hasMore;
  const loading = !isAsked ? 'first' : renewal && hasMore ? 'more' : paging.loading;
  // A further page that was dropped has no error, and the list asks for it again by itself. The error of one that has
  // failed is shown once the renewal is over.
  const isHidden = paging.failed === 'more' && (renewal !== undefined || !paging.error);
  const failed = isAsked && !isHidden ? paging.failed : null;
  const shown: Paging = { key, answers, loading, failed, error: paging.error, hasMore, more, reload };
  const hasPredictions = question !== undefined && predicted === keyOf(predictionsFor(question));
  return { paging: shown, renew, hasPredictions };
}
