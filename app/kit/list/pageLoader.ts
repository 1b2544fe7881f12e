import { failed, firstError, type Result } from '@/core/request';
import { showError } from '@/foundation/banners';
import { observable } from '@/foundation/utils/observable';

type Step = 'first' | 'more' | 'reload';

export interface PagingState {
  loading: Step | null;
  /** What did not arrive and waits to be asked for again. A failed reload keeps the list and shows a banner. */
  failed: 'first' | 'more' | null;
  /** Why. There is none for a call that was dropped. */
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

const MOST_PAGES_WITHOUT_NEWS = 3;

/** The pages of one query. It knows which page is next and which answer still counts, but holds no records. */
export function pageLoader(initialSource: PageSource) {
  const state = observable<PagingState>({ loading: 'first', failed: null, answers: 0, isExhausted: false });
  const update = (changes: Partial<PagingState>) => state.set({ ...state.get(), ...changes });
  let source = initialSource;
  let lastPage: number | undefined;
  let newestCall = 0;
  let withoutNews = { count: -1, pages: 0 };

  async function ask(step: Step, page: number) {
    const call = ++newestCall;
    const isWanted = () => call === newestCall;
    update({ loading: step, failed: null, error: undefined, isExhausted: false });

    let error: string | undefined;
    let answer: object | undefined;
    try {
      answer = await source.load(page, isWanted);
      if (answer && 'type' in answer && failed(answer as Result)) error = firstError(answer as Result);
    } catch {
      error = firstError(undefined);
    }
    if (!isWanted()) return;

    if (answer && !error) {
      lastPage = page;
      withoutNews = step === 'more' ? { ...withoutNews, pages: withoutNews.pages + 1 } : { count: -1, pages: 0 };
      update({ loading: null, answers: state.get().answers + 1 });
    } else if (step === 'reload') {
      if (error) showError(error);
      update({ loading: null });
    } else {
      update({ loading: null, failed: step, error });
    }
  }

  return {
    state,
    follow(newSource: PageSource) {
      source = newSource;
    },
    stop() {
      newestCall++;
    },

    reload: () => ask(lastPage === undefined ? 'first' : 'reload', source.firstPage),

    /** The next page, or the one that failed again. */
    async more() {
      const { loading, isExhausted } = state.get();
      if (loading || isExhausted || !source.hasMore || lastPage === undefined) return;
      if (withoutNews.count !== source.count) withoutNews = { count: source.count, pages: 0 };
      if (withoutNews.pages < MOST_PAGES_WITHOUT_NEWS) await ask('more', (source.page ?? lastPage) + 1);
      else update({ failed: null, isExhausted: true });
    },
  };
}
