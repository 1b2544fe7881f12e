import { loadGifs } from './giphy';

afterEach(() => jest.restoreAllMocks());

function answerWith(...data: object[]) {
  const body = { data, pagination: { total_count: data.length }, meta: { response_id: 'r' } };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ ok: true, json: async () => body } as Response);
}

test.each([
  ['15728639', true],
  ['15728640', false],
  ['', false],
  ['large', false],
  [undefined, false],
])('a GIF of the size %j suits X: %s', async (size, twitter) => {
  answerWith({ id: 'a', images: { original: { url: 'big', size }, fixed_height_small: { url: 'small' } } });
  const others = { facebook: true, linkedin: true, wordpress_basic: true, wordpress_oauth: true, telegram: true };
  expect((await loadGifs('', 0)).items.map(({ media }) => media)).toEqual([
    { id: 'external', type: 'gif', thumbnail: 'small', path: 'big', url: 'big', validity: { ...others, twitter } },
  ]);
});

test('a GIF without a file is left out', async () => {
  answerWith({ id: 'a', images: {} }, { id: 'b', images: { original: { url: 'big' } } });
  expect((await loadGifs('', 0)).items.map(({ id }) => id)).toEqual(['b']);
});
