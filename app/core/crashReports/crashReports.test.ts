import { device } from '@/device/testing';
import { getAccountConnectionRedirectUrl } from '../actions/accounts';
import { changeUserPassword, updateProfile } from '../actions/profile';
import { disableTwoFactorAuth } from '../actions/security';
import { exchange, launchSignedIn } from '../testing';
import { scrub } from './scrub';

test('a whole session reports what failed, and no secret', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(updateProfile({ open_ai_key: 'sk-private' })), { open_ai_key: 'sk-private' });
  await exchange(app, app.dispatch(disableTwoFactorAuth('314159')), { errors: ['Wrong'] }, { status: 422 });
  await exchange(app, app.dispatch(getAccountConnectionRedirectUrl('threads', 'threads', true, 1, 'private-name')));
  void app.dispatch(changeUserPassword('hunter2', 'hunter3', 'hunter3'));
  await (await app.service.next()).answer({ errors: ['Expired'], hint: 'private' }, { status: 401 });
  await (await app.service.next()).answer({}, { status: 403, headers: { 'x-refresh-token': 'refresh-2' } });

  expect(JSON.stringify(device.crashReports)).not.toMatch(/hunter|access-\d|refresh-\d|private|314159|account_id/);
  expect(device.crashReports.flatMap(report => (report.kind === 'message' ? [report.extra] : []))).toEqual([
    {
      type: 'CHANGE_USER_PASSWORD',
      method: 'patch',
      path: '/api/v1/users/update_user_settings',
      status: 401,
      errors: ['Expired'],
    },
    { type: 'REFRESH_TOKEN', method: 'post', path: '/api/v1/auth/mobile/token', status: 403 },
  ]);
  expect(device.crashReports.at(-1)).toEqual({ kind: 'user', user: null });
});

test.each([
  [
    { request: { url: 'https://a.test/p?code=1#t', headers: { A: 'b' }, data: '{}' } },
    { request: { url: 'https://a.test/p' } },
  ],
  [
    { data: { to: 'app://login?code=1', 'http.query': 'code=1', status_code: 200 } },
    { data: { to: 'app://login', status_code: 200 } },
  ],
  [
    {
      extra: [
        { authToken: 'a', current_password: 'b', otp_attempt: 'c', code: 'd', open_ai_key: 'e', passCode: 'f', id: 1 },
      ],
    },
    { extra: [{ id: 1 }] },
  ],
  ['Bad JSON {"password":"a \\" b","code":"12","id":1}', 'Bad JSON {"password":[removed],"code":[removed],"id":1}'],
  [new Error('Authorization: Bearer abc.def failed'), 'Error: Authorization: [removed] failed'],
  ['response code: 500. What now? Nothing', 'response code: 500. What now? Nothing'],
])('scrubs %j', (value, clean) => {
  expect(scrub(value)).toEqual(clean);
});

test('scrubbing ends on a value that holds itself', () => {
  const circle: Record<string, unknown> = { token: 'a' };
  for (const name of 'abcdefgh') circle[name] = circle;
  expect(JSON.stringify(scrub(circle))).not.toContain('token');
});
