import type { Account, RssFeed } from '@/foundation/records';
import {
  accountsToSend,
  changeTargets,
  divideAccounts,
  listsOf,
  type FeedAction,
  type TargetEvent,
  type Targets,
} from './targets';

const accountOf = (id: number, more: Partial<Account> = {}) =>
  ({ id, provider: 'facebook', permissions: { can_access: true }, ...more }) as Account;

const unscheduled = accountOf(1);
const plain = accountOf(2);
const board = accountOf(3, { provider: 'pinterest', default_board: 9 });
const approved = accountOf(4, { permissions: { can_access: true, approval_needed: true } });
const locked = accountOf(5, { locked: true });
const eligible = [unscheduled, plain, board, approved];
const accounts = [
  ...eligible,
  locked,
  accountOf(6, { provider: 'pinterest' }),
  accountOf(7, { permissions: { can_access: false } }),
  ...(['youtube', 'tiktok', 'wordpress_basic', 'wordpress_oauth'] as const).map((provider, n) =>
    accountOf(8 + n, { provider }),
  ),
];

const answer: TargetEvent = {
  type: 'schedules',
  schedules: [2, 3, 4, 5].map(account_id => ({ account_id, labels: ['', 'Tips'] })),
};
const to = (action: FeedAction): TargetEvent => ({ type: 'action', action });
const pick = (account: Account): TargetEvent => ({ type: 'pick', account });
const remove = (account: Account): TargetEvent => ({ type: 'remove', account });

const opened = (action: FeedAction = 'none', saved: RssFeed['accounts'] = []) =>
  divideAccounts({ action, accounts: saved } as RssFeed, accounts);
const after = (targets: Targets, ...events: TargetEvent[]) => events.reduce(changeTargets, targets);
const sent = (targets: Targets) => accountsToSend(targets).map(({ id, label }) => `${id} ${label}`.trim());

test('only eligible accounts are offered, and a removed one comes back last', () => {
  expect(listsOf(opened())).toEqual({ offered: eligible, chosen: [], setAside: [], hasIneligible: true });
  expect(listsOf(after(opened(), pick(plain), remove(plain))).offered).toEqual([unscheduled, board, approved, plain]);
});

test('an account without a schedule is set aside, and comes back once, also by way of no action', () => {
  const scheduling = after(opened(), to('post_now'), pick(unscheduled), pick(plain), to('auto_schedule'), answer);
  expect(listsOf(scheduling)).toMatchObject({ chosen: [plain], setAside: [unscheduled] });
  expect(sent(after(scheduling, to('none')))).toEqual(['2']);
  expect(listsOf(after(scheduling, to('none'), to('post_now')))).toMatchObject({
    chosen: [plain, unscheduled],
    setAside: [],
  });
});

test('without an answer, auto schedule stays only where the feed was saved so, with its accounts and labels', () => {
  const noAnswer: TargetEvent = { type: 'noSchedules' };
  const saved = after(opened('auto_schedule', [{ id: 2, label: 'Tips' }] as RssFeed['accounts']), noAnswer);
  expect(saved).toMatchObject({ action: 'auto_schedule', awaitsSchedules: false });
  expect(sent(saved)).toEqual(['2 Tips']);
  expect(after(opened(), pick(plain), to('auto_schedule'), noAnswer).action).toBe('none');
});

test('an answer after auto schedule was left changes nothing', () => {
  const left = after(opened(), pick(unscheduled), to('auto_schedule'), to('post_now'));
  expect(after(left, answer)).toBe(left);
});

test('saved targets go back with their labels: before and after the answer, locked or unseen', () => {
  const feed = opened('auto_schedule', [{ id: 99, label: 'Theirs' }, { id: '2', label: 'Tips' }, { id: 5 }]);
  expect(sent(feed)).toEqual(['2 Tips', '5', '99 Theirs']);
  expect(sent(after(feed, answer))).toEqual(['2 Tips', '5', '99 Theirs']);
  expect(sent(after(feed, answer, { type: 'label', account: plain, label: '' }, remove(locked)))).toEqual([
    '2',
    '99 Theirs',
  ]);
});

test('what needs approval is out of auto post, unless the feed was saved so', () => {
  expect(listsOf(after(opened(), to('post_now'))).offered).not.toContain(approved);
  const posting = after(opened('auto_schedule', [{ id: 4 }]), pick(board), to('post_now'));
  expect(sent(posting)).toEqual(['3']);
  expect(sent(after(posting, to('auto_schedule'), answer))).toEqual(['4', '3']);
  expect(sent(opened('post_now', [{ id: 4 }]))).toEqual(['4']);
});

test('through any five steps no account is lost or stands in two lists', () => {
  const faults = new Set<string>();
  function walk(targets: Targets, stepsLeft: number) {
    const { offered, chosen, setAside } = listsOf(targets);
    const ids = [...offered, ...chosen, ...setAside].map(({ id }) => id).sort((a, b) => a - b);
    if (ids.join('') !== (targets.action === 'post_now' ? '123' : '1234'))
      faults.add(`${targets.action} ${ids.join()}`);
    if (stepsLeft === 0) return;
    const steps = [
      to('none'),
      to('post_now'),
      to('auto_schedule'),
      answer,
      ...offered.map(pick),
      ...chosen.map(remove),
    ];
    for (const step of steps) walk(changeTargets(targets, step), stepsLeft - 1);
  }
  walk(opened('auto_schedule', [{ id: 1 }]), 5);
  expect([...faults]).toEqual([]);
});
