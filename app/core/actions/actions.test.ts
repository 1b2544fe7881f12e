import { device } from '@/device/testing';
import { endpoints, pathOf } from '../endpoints';
import { request, type RequestAction } from '../request';
import { GET_AI_TOOLS_CONFIG } from '../actionTypes';
import { credentials, exchange, launchSignedIn } from '../testing';
import { getAccountConnectionRedirectUrl } from './accounts';
import { generateAIImages } from './ai';
import { getLabelsForDate } from './labels';
import { addMember, editMember } from './members';
import { getPostNotes } from './notes';
import { deletePost, getPosts, getPostsByDate } from './posts';
import { updateUserInformation } from './profile';
import { confirmTwoFactorAuth, deleteSavedDevice, disableTwoFactorAuth, getSavedDevices } from './security';
import { signUp } from './session';
import { syncSocialAccountPosts, updateSocialAccountImage } from './socialAccountSettings';
import { createWorkspace } from './workspaces';

async function sent(action: RequestAction) {
  const { dispatch, service } = await launchSignedIn();
  void dispatch(action);
  const first = await service.next();
  if (first.line.startsWith(action.payload.request.method.toUpperCase())) return first;
  // A call that makes something new first loads the list that would hold it.
  await first.answer([]);
  return service.next();
}

const member = { email: 'bo@example.com', role: 'client' as const, accounts: [] };

test.each<[string, RequestAction, unknown?]>([
  [
    'GET /api/v1/posts?state=draft&account_ids[]=1&account_ids[]=2&page=0',
    getPosts({ state: 'draft', accountIds: [1, 2], labelIds: [], page: 0, query: '' }),
  ],
  [
    'GET /api/v1/posts?member_id=7&from=2026-01-01&to=2026-01-31&labels[]=3&query=a%26b%20%F0%9F%8E%89',
    getPostsByDate({ memberId: 7, from: '2026-01-01', to: '2026-01-31', labelIds: [3], query: 'a&b 🎉' }),
  ],
  ['GET /api/v1/notes/?post_ids[]=42', getPostNotes(42)],
  ['DELETE /api/v1/posts?post_ids[]=42', deletePost(42)],
  ['GET /api/v1/labels/post?from=2026-01-01&to=2026-01-07', getLabelsForDate('2026-01-01', '2026-01-07')],
  ['PUT /api/v1/ai/image?query=a%20cat&page=0', generateAIImages('a cat')],
  [
    'GET /api/v1/accounts/connect/facebook?type=fb_page&reauthorize=false&follow=true&user_agent=mobile',
    getAccountConnectionRedirectUrl('facebook', 'fb_page', false, 5, 'ignored'),
  ],
  [
    'GET /api/v1/accounts/connect/threads?type=threads&reauthorize=true&account_id=5&user_agent=mobile&username=a%26b%3Dc',
    getAccountConnectionRedirectUrl('threads', 'threads', true, 5, 'a&b=c'),
  ],
  ['GET /tools/ai_configs', request<unknown>(GET_AI_TOOLS_CONFIG, { url: endpoints.aiToolsConfig, method: 'get' })],
  [
    'POST /api/v1/workspaces/1/members',
    addMember(1, member, ['post_actions']),
    { member: { ...member, post_actions: true } },
  ],
  [
    'PUT /api/v1/workspaces/1/members/8',
    editMember(1, 8, member, ['post_actions'], ['require_2fa']),
    { member: { ...member, post_actions: true, require_2fa: false } },
  ],
  ['DELETE /api/v1/users/two_factor_settings', disableTwoFactorAuth('1'), { otp_code: '1' }],
  ['PUT /api/v1/users/update_profile', updateUserInformation({ name: 'Ada' }), { name: 'Ada' }],
  [
    'PUT /api/v1/accounts/twitter/5/sync_posts',
    syncSocialAccountPosts('twitter', 5, '2026-01-01T00:00:00+01:00'),
    { date: '2025-12-31T23:00:00.000Z' },
  ],
])('%s', async (...[line, action, body]) => {
  const call = await sent(action);
  expect([call.line, call.body]).toEqual([line, body]);
});

test('a header without a value is not sent', async () => {
  const { body, headers } = await sent(confirmTwoFactorAuth('1'));
  expect(body).toEqual({ otp_code: '1', remember_device: null });
  expect(Object.keys(headers)).toEqual([
    'Accept',
    'Content-Type',
    'Authorization',
    'Kavori-Workspace-Id',
    'User-Agent',
  ]);
});

test("a sign-up takes the device's zone of that moment", async () => {
  device.timeZone = 'Asia/Tokyo';
  const { body } = await sent(
    signUp({ ...credentials, name: 'Ada', marketingConsent: false, language: 'de_DE', recaptcha: 'r' }),
  );
  expect(body).toEqual({
    email: 'ada@example.com',
    password: 'hunter2',
    name: 'Ada',
    timezone: 'Asia/Tokyo',
    marketing_consent: false,
    language: 'de_DE',
    recaptcha: 'r',
  });
});

test.each<[string, RequestAction, string[]]>([
  [
    'a picked file that has a name',
    updateUserInformation({ name: 'photo.jpg', uri: 'blob:1' }),
    ['picture: png, image/jpeg, bytes of blob:1'],
  ],
  ['no picture', updateUserInformation(), ['picture: null']],
  [
    'a workspace without a picture',
    createWorkspace('Shop', 'Retail'),
    ['name: Shop', 'industry: Retail', 'picture: null'],
  ],
  [
    'an account without a picture',
    updateSocialAccountImage({ name: 'Shop', uri: '' }, 1, 5),
    ['name: Shop', 'picture: null'],
  ],
])('%s goes as a form whose Content-Type is left to fetch', async (_name, action, expected) => {
  const { body, headers } = await sent(action);
  const fields = [...(body as Iterable<[string, string | File]>)].map(async ([name, value]) =>
    typeof value === 'string' ? `${name}: ${value}` : `${name}: ${value.name}, ${value.type}, ${await value.text()}`,
  );
  expect(await Promise.all(fields)).toEqual(expected);
  expect(headers).not.toHaveProperty('Content-Type');
});

test('an absent part of a path is left out', () => {
  expect(pathOf(endpoints.competitors, undefined, 'remove', 9)).toBe('/api/v1/competitors/remove/9');
});

test.each([
  ['live.example.com', 'wss://live.example.com/cable?id=7'],
  ['ws://localhost:4000/', 'ws://localhost:4000/cable?id=7'],
])('the real-time channel on %s', (host, address) => {
  expect(endpoints.actionCableURL(host, 7)).toBe(address);
});

test('a saved device that is removed while the list is being loaded does not come back', async () => {
  const app = await launchSignedIn();
  const load = app.dispatch(getSavedDevices('agent'));
  const early = await app.service.next();
  await exchange(app, app.dispatch(deleteSavedDevice(1)));
  await early.answer([{ id: 1 }]);
  expect(await exchange(app, load, [])).toMatchObject({ payload: { data: [] } });
});
