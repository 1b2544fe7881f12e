import { account, facebook, linkedin, x } from '@/features/composer-state/testing';
import type { Account } from '@/foundation/records';
import { autoshareOf, draftsOf } from './shareDrafts';
import { targetsFor } from './targets';

const board = account(20, 'pinterest', { default_board: 1 });
const unusable = [
  account(21, 'pinterest'),
  account(22, 'youtube'),
  account(23, 'tiktok'),
  account(24, 'twitter', { permissions: { can_access: false } }),
];
const groupOf = (id: number, members: Account[]) => ({
  id,
  name: `Group ${id}`,
  // The service gives them as numbers or as text.
  accounts: [...members.map(member => String(member.id)), 999],
  delay: { duration: 0, unit: 'Minute' },
});
const [mixed, empty] = [groupOf(30, [x, board, ...unusable, facebook]), groupOf(31, unusable)];
const choicesOf = (source: Account) => targetsFor(source, [facebook, x, board, ...unusable], [mixed, empty]);

test.each<[string, Account, string, number[]]>([
  ['a page', facebook, '', [30, 31, 1, 3, 20]],
  ['a page that searches', facebook, 'TWI', [3]],
  ['Pinterest', board, '', [30, 31, 1, 3]],
  ['a Facebook group', { ...facebook, type: 'fb_group' }, '', []],
  ['Threads', account(25, 'threads'), '', []],
])('the options of %s', (_name, source, text, ids) => {
  expect(
    choicesOf(source)
      .search(text)
      .map(({ id }) => id),
  ).toEqual(ids);
});

test('a group adds its eligible members in its own order, and takes them all away again', () => {
  const { toggle, isChosen } = choicesOf(facebook);
  expect(toggle(mixed, [board])).toEqual([board, x, facebook]);
  expect(toggle(mixed, [linkedin, board, x, facebook])).toEqual([linkedin]);
  expect(isChosen(empty, [])).toBe(true);
});

test('for Pinterest, a group with a Pinterest member is never chosen', () => {
  const { toggle } = choicesOf(board);
  expect(toggle(mixed, toggle(mixed, []))).toEqual([x, facebook]);
});

test('only sources with targets are stored, with whole amounts and the units of the service', () => {
  const stored = { selectedAccount: x, selectedToShare: [board], text: 'Look' };
  const drafts = draftsOf([{ ...stored, after: { duration: 2, unit: 'new_post.hour' } }], [facebook, x]);
  expect(autoshareOf(drafts)).toEqual([{ ...stored, after: { duration: 2, unit: 'Hour' } }]);

  const wait = (amount: string) => ({ isOn: true, amount, unit: 'Day' }) as const;
  expect(autoshareOf([{ ...stored, after: wait(''), delay: wait('2.9') }])).toMatchObject([
    { after: { duration: 1 }, delay: { duration: 2 } },
  ]);
  expect(autoshareOf(draftsOf(null, [facebook]))).toBeNull();
});
