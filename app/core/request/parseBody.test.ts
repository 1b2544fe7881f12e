import { parseBody } from './parseBody';

test.each([
  ['records', [null, { id: 1, members: [null, { id: 2 }, null] }], [{ id: 1, members: [{ id: 2 }] }]],
  ['nothing but gaps', { posts: [null, null], note: null }, { posts: [], note: null }],
  ['the hours of a day', { Monday: [1, null, 3] }, { Monday: [1, null, 3] }],
  ['women and men', { data: [null, { values: [null, { value: 2 }] }] }, { data: [{ values: [null, { value: 2 }] }] }],
  [
    'the chosen picture',
    { thumbnails: [null, 'a', null, 'b'], default_thumbnail: 3 },
    { thumbnails: ['a', 'b'], default_thumbnail: 1 },
  ],
])('gaps in a list go, unless the place tells what an entry is: %s', (_name, sent, read) => {
  expect(parseBody(JSON.stringify(sent))).toEqual(read);
});
