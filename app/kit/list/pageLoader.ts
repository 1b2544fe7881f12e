import { failed, firstError, type Result } from '@/core/request';
import { showError } from '@/foundation/banners';
import { observable } from '@/foundation/utils/observable';

type Step = 'first' | 'more' | 'reload';

export interface PagingState {
  loading: Step | null;
  /** What did not arrive and waits to be asked for again. A failed reload keeps the list and shows a banner. */
  failed: 'first' | 'more' | null;
  /** Why it has failed. A call that was dropped gives no reason. */
  error?: string;
  /** Counts the pages that have arrived. */
  answers: number;
  /** Pages keep coming without anything new, whatever the total says. */
  isExhausted: boolean;
}

export interface PageSource {
  /** Gives nothing for a dropped call, the failed result for a failure, and anything else for a success. */
  load: (page: number, isWanted: () => boolean) => Promise<object | undefined>;
  firstPage: number;
  /** The last page that is held, where the source knows it better than the loader. */
  page?: number;
  count: number;
  hasMore: boolean;
}

/** Thrown by a source that isn't a request, with a message for the user. Any other error shows a general text. */
export class LoadFailure extends Error {}

/** A deletion moves every later record forward, some of them onto pages that were loaded already. */
interface Shift {
  /** The page that was next before the first deletion. */
  nextPage: number;
  deleted: number;
}

const MOST_PAGES_WITHOUT_NEWS = 3;

/** The pages of one query. It knows which page is next and which answer still counts, but holds no records. */
export function pageLoader(initialSource: PageSource) {
  const state = observable<PagingState>({ loading: 'first', failed: null, answers: 0, isExhausted: false });
  const update = (changes: Partial<PagingState>) => state.set({ ...state.get(), ...changes });
  let source = initialSource;
  let lastPage: number | undefined;
  let newestCall = 0;
  let withoutNews = { count: -1, pages: 0 };
  /** How many records the first page has brought. */
  let pageSize = Infinity;
  let shift: Shift | undefined;
  let followedAnswers = 0;
  let comingPage = Promise.resolve(false);

  const pageAfterHeld = () => (source.page ?? lastPage ?? source.firstPage) + 1;
  const nextPage = () => {
    if (!shift) return pageAfterHeld();
    // The first page replaces all records, so it comes again only if no more than a page is held.
    const least = source.count > pageSize ? source.firstPage + 1 : source.firstPage;
    return Math.max(least, shift.nextPage - Math.ceil(shift.deleted / pageSize));
  };

  function noteCount(count: number) {
    const { loading, answers } = state.get();
    // When a first page replaces the records there may also be fewer of them, but none was deleted.
    const isReplaced = loading === 'first' || (lastPage === source.firstPage && answers !== followedAnswers);
    followedAnswers = answers;
    if (isReplaced) pageSize = count || Infinity;
    if (count >= source.count || isReplaced) return;
    const earlier = shift ?? { nextPage: pageAfterHeld(), deleted: 0 };
    shift = { ...earlier, deleted: earlier.deleted + source.count - count };
  }

  async function ask(step: Step, page: number): Promise<boolean> {
    const call = ++newestCall;
    const shiftAtStart = shift;
    const isWanted = () => call === newestCall;
    update({ loading: step, failed: null, error: undefined, isExhausted: false });

    let error: string | undefined;
    let answer: object | undefined;
    try {
      answer = await source.load(page, isWanted);
      if (answer && 'type' in answer && failed(answer as Result)) error = firstError(answer as Result);
    } catch (thrown) {
      error = thrown instanceof LoadFailure ? thrown.message : firstError(undefined);
    }
    if (!isWanted()) return false;

    if (answer && !error) {
      lastPage = page;
      // A deletion while the next page was on its way may have moved records past it: the shift then still counts.
      if (step !== 'more' || shift === shiftAtStart) shift = undefined;
      withoutNews = step === 'more' ? { ...withoutNews, pages: withoutNews.pages + 1 } : { count: -1, pages: 0 };
      update({ loading: null, answers: state.get().answers + 1 });
    } else if (step === 'reload') {
      if (error) showError(error);
      update({ loading: null });
    } else {
      update({ loading: null, failed: step, error });
    }
    return Boolean(answer) && !error;
  }

  async function reload() {
    await ask(lastPage === undefined ? 'first' : 'reload', source.firstPage);
  }

  return {
    state,
    reload,
    follow(newSource: PageSource) {
      noteCount(newSource.count);
      source = newSource;
    },
    stop() {
      newestCall++;
    },

    /** Loads the next page, or tries the failed one again. True when it has come. */
    async more() {
      const { loading, isExhausted } = state.get();
      if (loading === 'more') return comingPage;
      if (loading || isExhausted || !source.hasMore || lastPage === undefined) return false;
      // Many new records at the top may have pushed the held ones onto the next pages. A page with only those doesn't
      // count as one without news.
      const isHeld = (nextPage() - source.firstPage) * pageSize < source.count;
      if (isHeld || withoutNews.count !== source.count) withoutNews = { count: source.count, pages: 0 };
      if (withoutNews.pages < MOST_PAGES_WITHOUT_NEWS) return (comingPage = ask('more', nextPage()));
      update({ failed: null, isExhausted: true });
      return false;
    },
  };
}
