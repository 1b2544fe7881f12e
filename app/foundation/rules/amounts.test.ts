import { checkValidNumInput, readUnit, wholeNumberUpTo } from './amounts';

const filters = { wait: checkValidNumInput, rate: wholeNumberUpTo(52) };

test.each<[keyof typeof filters, Record<string, string>, string[]]>([
  [
    'wait',
    { '': '', '0': '1', '0.5': '1', '360': '360', '07': '07', '2.5': '2.5' },
    ['361', '-1', 'a', '1e2', ' ', '.'],
  ],
  ['rate', { '': '', abc: '', '0': '0', '07': '7', '5a2': '52' }, ['53']],
])('what the field of a %s takes and refuses', (name, taken, refused) => {
  const filter = filters[name];
  expect(Object.fromEntries(Object.keys(taken).map(typed => [typed, filter(typed)]))).toEqual(taken);
  expect(refused.filter(typed => filter(typed) !== undefined)).toEqual([]);
});

test('a saved unit is read in any form', () => {
  expect(['Day', 'week', 'new_post.hour', 'fortnight'].map(readUnit)).toEqual(['Day', 'Week', 'Hour', 'Minute']);
});
