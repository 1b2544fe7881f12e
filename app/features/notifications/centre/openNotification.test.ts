import { getUserProfile } from '@/core/actions/profile';
import { exchange, launchSignedIn } from '@/core/testing';
import { webAppUrl } from '@/foundation/config';
import { navigate, openLink } from '@/kit';
import { openNotification } from './openNotification';

let mockTop: string;
jest.mock('@/kit', () => ({
  // The posts tab, which opens first, closes whatever lay above the tabs.
  navigate: jest.fn(() => (mockTop = 'RootNavigation')),
  openLink: jest.fn(),
  navigationRef: { getRootState: () => ({ routes: [{ name: mockTop }] }) },
}));

const about = (reason: string, details: object = {}) =>
  openNotification({ id: 9, reason, created_at: '', details: { title: '', description: '', ...details } });
const opened = () => [...jest.mocked(navigate).mock.calls, ...jest.mocked(openLink).mock.calls];
const postsTab = (state?: string) => [
  'PostsNavigation',
  { params: { applyFilter: state === undefined ? undefined : { state } } },
];

const post = { post_id: 5, workspace_id: 1 };
const elsewhere = { post_id: 5, workspace_id: 2, url: 'https://example.com/news' };
const details = ['PostDetailsModalScreen', { postId: 5 }];

beforeEach(() => {
  jest.clearAllMocks();
  mockTop = 'NotificationsScreen';
});

test.each<[reasons: string, details: object, opened: unknown[][]]>([
  [
    'post_failed recycle_declined recycle_failed post_note recycle_pending_approval post_approved boost_failed',
    post,
    [details],
  ],
  ['instagram_story post_reminder', post, [['ReminderPostScreen', { postId: 5 }]]],
  ['post_note', { post_id: 5 }, [details]],
  ['post_note post_reminder', { workspace_id: 2 }, [postsTab()]],
  ['post_failed', { workspace_id: 2 }, [postsTab('failed')]],
  ['post_declined', elsewhere, [postsTab('')]],
  ['post_pending_approval', elsewhere, [postsTab('scheduled_pending')]],
  ['posts_sync_ready', elsewhere, [postsTab('published')]],
  [
    'insights_ready csv_report_failed pdf_failed',
    elsewhere,
    [['StatisticsNavigation', { screen: 'StatisticsScreen' }]],
  ],
  ['reauth new_member', elsewhere, [['WorkspaceDrawer']]],
  ['empty_queue', elsewhere, [['NewPostNavigation']]],
  ['rss_feed_failed', elsewhere, [['ExploreNavigation', { params: { tab: 1 } }]]],
  [
    'bonus_declined commission_approved commission_declined commission_pending payout posts_sync_failed csv_failed csv_ready',
    elsewhere,
    [[`${webAppUrl}/notifications/9`]],
  ],
  ['product_update product_promotion product_idea not_invented_yet', elsewhere, [[elsewhere.url]]],
  ['product_update', {}, []],
])('%s with %j', async (reasons, given, expected) => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7, post_actions: true });
  for (const reason of reasons.split(' ')) await app.dispatch(about(reason, given));
  expect(opened()).toMatchObject(reasons.split(' ').flatMap(() => expected));
  expect(await app.service.untaken()).toEqual([]);
});

test('an empty queue opens no composer for a user who may not post', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7, post_actions: false });
  await app.dispatch(about('empty_queue'));
  expect(opened()).toEqual([]);
});

test.each([
  ['opens it when the last load has ended, though they failed', {}, [postsTab(), details]],
  ['leaves it closed where two-factor sign-in is demanded', { require_2fa: true }, [postsTab()]],
])('a post of another workspace: the switch %s', async (_name, profile, expected) => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  void app.dispatch(about('post_note', elsewhere));
  await (await app.service.next()).answer({ workspace_id: 2 });

  const loads = await app.service.untaken();
  expect(loads).toHaveLength(6);
  for (const line of loads) {
    expect(opened()).toMatchObject([postsTab()]);
    const call = await app.service.next();
    await (line.endsWith('/users/me') ? call.answer({ id: 7, ...profile }) : call.lose());
  }
  expect(opened()).toMatchObject(expected);
  // The tabs go on asking for what has failed.
  expect(app.state().users.remount).toBe(true);
});

test.each([
  ['during the switch', 'before', []],
  ['after it, while the loads run', 'after', [postsTab()]],
])('a post of another workspace: who goes on %s is left alone', async (_name, moment, expected) => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  const opening = app.dispatch(about('post_note', elsewhere));
  const change = await app.service.next();
  if (moment === 'before') mockTop = 'NewPostNavigation';
  await change.answer({ workspace_id: 2 });
  mockTop = 'NewPostNavigation';
  for (const _load of await app.service.untaken()) await (await app.service.next()).lose();
  await opening;
  expect(opened()).toMatchObject(expected);
});

test('a post of the workspace that the user is about to leave calls the switch off', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  const first = app.dispatch(about('post_note', elsewhere));
  const change = await app.service.next();
  const second = app.dispatch(about('post_note', post));
  await change.answer({ workspace_id: 2 });
  await (await app.service.next()).answer({ workspace_id: 1 });
  for (const _load of await app.service.untaken()) await (await app.service.next()).lose();
  await Promise.all([first, second]);
  expect(app.state().auth.workspaceId).toBe(1);
  expect(opened()).toMatchObject([postsTab(), details]);
});
