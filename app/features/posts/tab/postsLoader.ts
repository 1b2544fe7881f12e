import { succeeded } from '@/core/request';
import type { AppStore } from '@/core/store/types';
import { observable } from '@/foundation/utils/observable';
import type { Paging } from '@/kit/list';
import { pageLoader, type PageSource } from '@/kit/list/pageLoader';
import { labelsFor, postsFor, predictionsFor, timeslotsFor, type Question } from './question';

/** What the views may show of the posts slice. */
interface Answer {
  paging: Paging;
  /** The slice's predictions are those of the shown range and filter. */
  hasPredictions: boolean;
}

const keyOf = (asked: object | undefined) => JSON.stringify(asked);

/**
 * Loads the tab's posts into the posts slice, and tells the views what they may show of it.
 *
 * The header's question changes with each key press, but only `reload` sends it. Until the answer has come, `loading` is
 * "first", so that no view shows the old posts under the new header.
 *
 * Loads can overlap: `pageLoader` knows which of them counts.
 */
export function postsLoader({ dispatch, getState, subscribe }: AppStore) {
  /** What the header asks for now. */
  let question: Question | undefined;
  /** The question that was sent last, and the pages that answer it. */
  let asked: { question: Question; key: string; pages: ReturnType<typeof pageLoader> } | undefined;
  /** The key of the request that has brought the slice's predictions. */
  let predicted = '';

  const unanswered: Answer = {
    paging: { key: '', loading: 'first', failed: null, answers: 0, hasMore: false, more: async () => false, reload },
    hasPredictions: false,
  };
  const answer = observable(unanswered);

  /** Only the posts of an undated state come by page. */
  const heldPages = (about: Question | undefined) => (about?.range ? undefined : getState().posts.posts);

  function sourceOf(about: Question): PageSource {
    const { posts = [], total = 0 } = heldPages(about) ?? {};
    const load = (page: number) => dispatch(postsFor(about, page));
    return { load, firstPage: 0, count: posts.length, hasMore: posts.length < total };
  }

  /** Runs whenever the slice's posts or the state of the pages have changed. */
  function update() {
    if (!asked) return;
    const { key, pages } = asked;
    const source = sourceOf(asked.question);
    pages.follow(source);
    const { isExhausted, ...state } = pages.state.get();
    answer.set({
      paging: { ...state, key, hasMore: source.hasMore && !isExhausted, more: pages.more, reload },
      hasPredictions: predicted === keyOf(predictionsFor(asked.question)),
    });
  }

  /** The posts don't wait for these requests, and nobody is told when they fail. */
  function loadExtras(about: Question) {
    const [predictions, timeslots] = [predictionsFor(about), timeslotsFor(about)];
    const loadPredictions = async () => {
      if (!predictions || !succeeded(await dispatch(predictions))) return;
      predicted = keyOf(predictions);
      update();
    };
    return Promise.all([dispatch(labelsFor(about)), loadPredictions(), timeslots && dispatch(timeslots)]);
  }

  /** Loads the list from its first page. A timer may call this late: it asks for what the header says by then. */
  async function reload() {
    if (!question) return;
    const key = keyOf(question);
    if (asked?.key !== key) {
      asked?.pages.stop();
      asked = { question, key, pages: pageLoader(sourceOf(question)) };
      asked.pages.state.subscribe(update);
    }
    await Promise.all([asked.pages.reload(), loadExtras(question)]);
  }

  /** Loads the posts again in the background after a change. Nobody is told when that fails. */
  async function renew() {
    // The header has changed since, and its new question is about to be sent.
    if (!asked || asked.key !== keyOf(question)) return;
    const { loading, failed } = asked.pages.state.get();
    // A newer call would drop the one that the reader waits for.
    if (loading || failed === 'first') return reload();
    await Promise.all([dispatch(postsFor(asked.question, 0, true)), loadExtras(asked.question)]);
  }

  /** Follows the slice, which a deletion changes without a load. Gives the function that ends this, and all loads. */
  function start() {
    let known = heldPages(asked?.question);
    const stopFollowing = subscribe(() => {
      const held = heldPages(asked?.question);
      if (held !== known) update();
      known = held;
    });
    return () => {
      stopFollowing();
      asked?.pages.stop();
    };
  }

  return {
    start,
    reload,
    renew,
    /** Tells the loader what the header asks for now. This loads nothing. */
    follow: (shown: Question | undefined) => void (question = shown),
    subscribe: answer.subscribe,
    /** What the views may show under a header that asks this. */
    answerTo: (shown: Question | undefined) => (answer.get().paging.key === keyOf(shown) ? answer.get() : unanswered),
  };
}
