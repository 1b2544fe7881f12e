import { forgetAuthSession, openAuthSession, type AuthPurpose } from '@/device/authSession';
import { device } from '@/device/testing';
import { deeplinkingOptions } from '@/foundation/config';
import { deeplinking } from './deeplinking';

const link = (rest: string) => deeplinkingOptions.loginSchema.replace('login', rest);
const open = (purpose: AuthPurpose) => openAuthSession(purpose, 'https://network.example', '');

const login: AuthPurpose = { kind: 'login' };
const connect: AuthPurpose = { kind: 'connect' };
const reconnect: AuthPurpose = { kind: 'reconnect', accountId: 42 };

beforeEach(forgetAuthSession);

test.each([
  [login, 'login?code=a%2Fb&provider=google&extra=x#_=_', { code: 'a/b', provider: 'google', extra: 'x' }],
  [connect, 'connect?type=twitter&state=a?b', { type: 'twitter', state: 'a?b' }],
  [
    reconnect,
    'reconnect?account_id=42&code=c&instagram_api=true',
    { accountId: '42', code: 'c', instagram_api: 'true' },
  ],
])('the answer to %j is taken once', async (purpose, rest, params) => {
  await open(purpose);
  const isSignedIn = purpose !== login;
  expect(deeplinking(link(rest), isSignedIn)).toEqual({ kind: purpose.kind, params });
  expect(device.browserOpen).toBe(false);
  expect(deeplinking(link(rest), isSignedIn)).toBeUndefined();
});

test.each([
  ['a login over a running session', login, 'login?code=c', true],
  ['more after "login"', login, 'login/?code=c', false],
  ['another path', connect, 'settings?code=c', true],
  ['a connection while signed out', connect, 'connect?code=c', false],
  ['a connection that nobody asked for', reconnect, 'connect?code=c', true],
  ['WordPress while signed out', login, 'connect?type=wordpress&code=c', false],
  ['another account', reconnect, 'reconnect?account_id=43&code=c', true],
])('%s is ignored and leaves the browser open', async (_name, purpose, rest, isSignedIn) => {
  await open(purpose);
  expect(deeplinking(link(rest), isSignedIn)).toBeUndefined();
  expect(device.browserOpen).toBe(true);
});

test('an empty code closes the browser and opens nothing', async () => {
  await open(connect);
  expect(deeplinking(link('connect?code='), true)).toBeUndefined();
  expect(device.browserOpen).toBe(false);
});

test('WordPress needs no session of the app', () => {
  expect(deeplinking(link('connect?type=wordpress&code=c'), true)?.kind).toBe('connect');
});
