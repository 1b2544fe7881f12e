import { currentBanner, hideBanner } from '@/foundation/banners';
import { pageLoader, type PageSource } from './pageLoader';
import { rowsOf } from './rows';

const success = { type: 'GET_POSTS_SUCCESS' };
const refusal = { type: 'GET_POSTS_FAIL', payload: { status: 500, data: { errors: ['Out of order'] } } };

/** A list whose answers the test gives by hand. */
function setUp(more: Partial<PageSource> = {}) {
  const calls: { page: number; isWanted: () => boolean; answer: (result: object | undefined) => void }[] = [];
  const source: PageSource = {
    firstPage: 0,
    count: 0,
    hasMore: true,
    load: (page, isWanted) => new Promise(answer => calls.push({ page, isWanted, answer })),
    ...more,
  };
  const loader = pageLoader(source);
  const run = async (step: 'more' | 'reload', result: object | undefined, added = result === success ? 10 : 0) => {
    const done = loader[step]();
    source.count += added;
    calls.at(-1)?.answer(result);
    await done;
    loader.follow(source);
  };
  return { loader, calls, source, run, pages: () => calls.map(call => call.page), state: loader.state.get };
}

afterEach(hideBanner);

test.each([
  ['refused', refusal, 'Out of order'],
  ['dropped', undefined, undefined],
])('a page that is %s is asked for again, and none is skipped', async (_, result, error) => {
  const { run, pages, state } = setUp({ firstPage: 1 });
  await run('reload', result);
  expect(state()).toMatchObject({ loading: null, failed: 'first', error });
  await run('more', success);
  await run('reload', success);
  await run('more', result);
  expect(state()).toMatchObject({ loading: null, failed: 'more', error });
  await run('more', success);
  await run('more', success);
  expect(pages()).toEqual([1, 1, 2, 2, 3]);
  expect(state().failed).toBeNull();
});

test('one page at a time, and a reload overtakes it', async () => {
  const { loader, calls, run, pages } = setUp();
  await run('reload', success);
  const late = loader.more();
  void loader.more();
  await run('reload', success);
  expect(calls[1]?.isWanted()).toBe(false);
  calls[1]?.answer(success);
  await late;
  await run('more', success);
  expect(pages()).toEqual([0, 1, 0, 1]);
});

test('whoever asks for the page that is on its way learns how it ended', async () => {
  const { loader, calls, run } = setUp();
  await run('reload', success);
  const both = Promise.all([loader.more(), loader.more()]);
  calls[1]?.answer(success);
  expect(await both).toEqual([true, true]);
});

test('a failed reload keeps the list and its place, and says why', async () => {
  const { run, pages, state } = setUp();
  await run('reload', success);
  await run('more', success);
  await run('reload', refusal);
  expect(state().failed).toBeNull();
  expect(currentBanner.get()).toMatchObject({ message: 'Out of order' });
  await run('more', success);
  expect(pages()).toEqual([0, 1, 0, 2]);
});

test('a total that is never reached does not keep the list loading for ever', async () => {
  const { run, pages, state } = setUp();
  await run('reload', success);
  for (const added of [0, 0, 10, 0, 0, 0, 0, 0]) await run('more', success, added);
  expect(pages()).toEqual([0, 1, 2, 3, 4, 5, 6]);
  expect(state().isExhausted).toBe(true);
  await run('reload', success);
  expect(state().isExhausted).toBe(false);
});

test('where another screen has loaded into the slice, the list goes on from there', async () => {
  const { run, pages, source } = setUp();
  await run('reload', success);
  source.page = 4;
  await run('more', success);
  expect(pages()).toEqual([0, 5]);
});

describe('no record is skipped after a deletion', () => {
  /** 50 records in pages of 10, of which the first `pages` are held. */
  async function holding(pages: number) {
    let stored = Array.from({ length: 50 }, (_, id) => id);
    let held: number[] = [];
    const asked: number[] = [];
    const source = (): PageSource => ({
      firstPage: 0,
      count: held.length,
      hasMore: held.length < stored.length,
      async load(page) {
        asked.push(page);
        await Promise.resolve();
        held = [...new Set([...(page === 0 ? [] : held), ...stored.slice(page * 10, page * 10 + 10)])];
        return success;
      },
    });
    const loader = pageLoader(source());
    const follow = () => loader.follow(source());
    const more = () => loader.more().finally(follow);
    const reload = () => loader.reload().finally(follow);
    await reload();
    while (asked.length < pages) await more();
    return {
      asked,
      more,
      reload,
      remove(count: number) {
        stored = stored.slice(count);
        held = held.slice(count);
        follow();
      },
      add(count: number) {
        const added = Array.from({ length: count }, (_, index) => 100 + index);
        stored = [...added, ...stored];
        held = [...added, ...held];
        follow();
      },
      async missingAtTheEnd() {
        while (await more());
        return stored.filter(id => !held.includes(id));
      },
    };
  }

  test.each([
    [1, [1], [0, 1, 2, 3, 4]],
    [3, [1, 9], [2, 3]],
    [3, [11], [1, 2, 3]],
  ])('with %i pages held and %j deleted', async (pages, deletions, askedThen) => {
    const list = await holding(pages);
    deletions.forEach(list.remove);
    expect(await list.missingAtTheEnd()).toEqual([]);
    expect(list.asked.slice(pages)).toEqual(askedThen);
  });

  test('while the next page is on its way', async () => {
    const list = await holding(2);
    const coming = list.more();
    list.remove(1);
    await coming;
    expect(await list.missingAtTheEnd()).toEqual([]);
  });

  test.each([0, 1])(
    'nor after many new ones, which fill the next pages with what is held, and %i deleted',
    async gone => {
      const list = await holding(1);
      list.add(65);
      list.remove(gone);
      expect(await list.missingAtTheEnd()).toEqual([]);
      // The first page would replace all that is held, and the reader's place with it.
      expect(list.asked.filter(page => page === 0)).toHaveLength(1);
    },
  );

  test('and a reload, which also leaves fewer records, repeats no page', async () => {
    const list = await holding(3);
    list.remove(1);
    await list.reload();
    await list.more();
    expect(list.asked).toEqual([0, 1, 2, 0, 1]);
  });
});

test('a record shows once, and a section without records has no head', () => {
  const sections = [
    { title: 'Today', data: [1, 2, 2] },
    { title: 'Yesterday', data: [2] },
    { title: 'Earlier', data: [3] },
  ];
  const shown = rowsOf([], sections, id => id).map(row => ('item' in row ? row.item : row.section.title));
  expect(shown).toEqual(['Today', 1, 2, 'Earlier', 3]);
});
