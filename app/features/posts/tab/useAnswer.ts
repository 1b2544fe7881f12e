import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { isSame } from '@/foundation/utils/isSame';
import { usePaging, type Paging } from '@/kit/list';
import { labelsFor, postsFor, predictionsFor, timeslotsFor, type Question } from './question';

/**
 * Loads the posts that the tab's header asks for, and tells what the views may show of the slice. The question changes
 * with each key press, but only `reload` sends it. Until the answer has come, `loading` is "first", so that no view shows
 * the old posts under the new header.
 */
export function useAnswer(question: Question | undefined) {
  const dispatch = useAppDispatch();
  /** The question that was sent last. */
  const [asked, setAsked] = useState<Question>();
  const isAsked = asked !== undefined && isSame(asked, question);
  /** The request that has brought the slice's predictions. */
  const [predicted, setPredicted] = useState<object>();

  // Only the posts of an undated state come by page.
  const held = useAppSelector(({ posts }) => (asked && !asked.range ? posts.posts : undefined));
  const { loading, failed, hasMore, ...pages } = usePaging({
    query: asked,
    count: held?.posts.length,
    total: held?.total,
    load: async page => asked && dispatch(postsFor(asked, page)),
  });

  /** The posts don't wait for these requests, and nobody is told when they fail. */
  async function loadExtras(about: Question) {
    const [predictions, timeslots] = [predictionsFor(about), timeslotsFor(about)];
    const loadPredictions = async () => {
      if (predictions && succeeded(await dispatch(predictions))) setPredicted(predictions);
    };
    await Promise.all([dispatch(labelsFor(about)), loadPredictions(), timeslots && dispatch(timeslots)]);
  }
  const loadFirstExtras = useEffectEvent(loadExtras);
  useEffect(() => {
    if (asked) void loadFirstExtras(asked);
  }, [asked]);

  async function reload() {
    if (isAsked) await Promise.all([pages.reload(), loadExtras(asked)]);
    else setAsked(question);
  }

  /** Loads the posts again in the background after a change. Nobody is told when that fails. */
  async function renew() {
    // The header has changed since, and its new question is about to be sent.
    if (!isAsked) return;
    // A newer call would drop the one that the reader waits for.
    if (loading || failed === 'first') return reload();
    await Promise.all([dispatch(postsFor(asked, 0, true)), loadExtras(asked)]);
  }

  const paging: Paging = isAsked
    ? { ...pages, loading, failed, hasMore, reload }
    : { ...pages, loading: 'first', failed: null, hasMore: false, reload };
  /** Whether the slice's predictions are those of the shown range and filter. */
  const hasPredictions = predicted !== undefined && isSame(predicted, question && predictionsFor(question));
  return { paging, hasPredictions, renew };
}
