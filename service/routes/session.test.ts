/*
 * Plays the ways to a session: password, second factor, mailed code and social network, as well as
 * renewal of tokens. The helpers pass on the headers of one answer to the next request, as a
 * client would. Codes are taken from the newest mail, from the sign-in page or from the stored
 * secret. Most steps build on the ones before, so their order within a test matters.
 */
import { cast, password } from '../seed/users';
import { oneTimeCode } from '../state/totp';
import { first, now, withService, type Headers } from '../testing/client';

const { service, user, send, as } = withService();

const signIn = (body: object, headers?: Headers) => send('POST auth/mobile/sign_in', body, headers);
/**
 * A missing token is sent as empty text, which lets renew({}) stand for a client that has none.
 */
const renew = (from: Headers) =>
  send('POST auth/mobile/token', undefined, { 'x-refresh-token': from['x-refresh-token'] ?? '' });
/**
 * Tries out a token on a route that needs one: 200 means it is accepted, 401 that it is not.
 */
const statusWith = async ({ authorization = '' }: Headers) =>
  (await send('GET users/me', undefined, { authorization })).status;
const lastCode = () => /\d{6}/.exec(service().db.mails.at(-1)?.text ?? '')?.[0];

async function signInByNetwork(name: string) {
  const page = await send<string>('GET oauth/login-url?provider=google');
  // Every choice on the page has a code of its own. As [^>]* cannot leave the tag, the code found
  // is the one in the link that carries this name.
  const [, code] = new RegExp(`kavori://login\\?code=([\\w-]+)[^>]*>Continue as ${name}`).exec(page.body) ?? [];
  const body = { code, provider: 'google', timezone: 'Asia/Tokyo' };
  // The function again sends the very same code a second time, to show that it has been used up.
  return { ...(await send('POST oauth/authenticate', body)), again: () => send('POST oauth/authenticate', body) };
}

test.each([
  ['a wrong password', { email: cast.demo.email, password: 'wrong' }, 401],
  ['no password', { email: cast.demo.email, password: null }, 401],
  ['somebody who is only invited', { email: 'invited@example.com' }, 401],
  ['a code in place of the password', { email: cast.twoFactor.email, otp_attempt: '4f9a1c07be' }, 401],
  ['a wrong code', { email: cast.twoFactor.email, password, otp_attempt: '000000' }, 401],
  ['an unconfirmed address', { email: cast.unconfirmed.email, password }, 423],
  ['a missing second factor', { email: cast.twoFactor.email, password }, 200],
])('gives no token for %s', async (_case, body, status) => {
  const answer = await signIn(body);
  // The status is not enough: a missing second factor answers 200 and must still come without a
  // token.
  expect([answer.status, answer.headers.authorization]).toEqual([status, undefined]);
});

test('names the current workspace only for a user who has one', async () => {
  const [demo, undecided] = await Promise.all(
    [cast.demo, cast.undecided].map(({ email }) => signIn({ email, password })),
  );
  expect(demo?.headers['kavori-workspace-id']).toBe(String(user('demo').workspace));
  // The header has to be absent altogether, since a header value would turn a missing workspace
  // into text.
  expect(undecided?.headers).not.toHaveProperty('kavori-workspace-id');
});

test('a token expires, and its renewal can be repeated only until the new one is used', async () => {
  const old = (await signIn({ email: cast.demo.email, password })).headers;
  expect(await statusWith(old)).toBe(200);
  // Moves the clock forward by exactly one hour, at which point the access token no longer counts.
  service().db.now = () => now + 3_600_000;
  expect(await statusWith(old)).toBe(401);

  // The answer to the next renewal gets lost on its way, so the client never sees the new tokens
  // and has to repeat the request with the old one.
  service().next('POST /api/v1/auth/mobile/token', { lost: true });
  await expect(renew(old)).rejects.toThrow();
  const renewed = await renew(old);
  // Using the renewed token here is what ends the old one, so the following renewal with old must
  // fail.
  expect([await statusWith(old), await statusWith(renewed.headers)]).toEqual([401, 200]);
  expect((await renew(old)).status).toBe(401);
  expect((await renew({})).status).toBe(401);
});

test('demands two-factor sign-in at sign-in and renewal until it is turned on', async () => {
  const { body, headers } = await signIn({ email: cast.forcedTwoFactor.email, password });
  expect(body).toEqual({ has_2fa: false, require_2fa: true });
  const renewed = await renew(headers);
  // The status 202 still brings new tokens, but tells the app that two-factor sign-in has to be
  // turned on first.
  expect(renewed.status).toBe(202);

  const forced = as('forcedTwoFactor');
  const { otp_secret } = (await forced<{ otp_secret: string }>('GET users/two_factor_settings/new')).body;
  expect((await forced('POST users/two_factor_settings', { otp_code: '000000' })).status).toBe(422);
  await forced('POST users/two_factor_settings', { otp_code: oneTimeCode(otp_secret, now), remember_device: null });
  // Uses the tokens of the previous renewal. With the second factor now set up, the same request
  // answers 200.
  expect((await renew(renewed.headers)).status).toBe(200);
});

test('one-time codes are those of RFC 6238', () => {
  const secret = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';
  // The function takes milliseconds, the listed times are seconds. The code '081804' also checks
  // that a leading zero is kept.
  expect([59, 1111111109, 20000000000].map(time => oneTimeCode(secret, time * 1000))).toEqual([
    '287082',
    '081804',
    '353130',
  ]);
});

test('a backup code works once, and a saved device needs none until it is deleted', async () => {
  const credentials = { email: cast.twoFactor.email, password };
  const second = { ...credentials, otp_attempt: first(user('twoFactor').twoFactor?.backupCodes ?? []) };
  expect((await signIn({ ...second, remember_device: true })).headers).toHaveProperty('authorization');
  // The same backup code again, with the right password, is refused because the first sign-in used
  // it up.
  expect((await signIn(second)).status).toBe(401);
  expect((await signIn(credentials)).headers).toHaveProperty('authorization');
  // A saved device is recognised by its id, so another id has to pass the second step again.
  expect((await signIn(credentials, { 'x-device-id': 'another' })).body).toEqual({ '2fa': true });

  const devices = await as('twoFactor')<{ id: number }[]>('GET saved_devices');
  // Takes the last entry of the list as the device saved above.
  await as('twoFactor')(`DELETE saved_devices/${devices.body.at(-1)?.id}`);
  expect((await signIn(credentials)).body).toEqual({ '2fa': true });
});

test('a new user gets in only with the mailed code', async () => {
  const email = 'ada@example.com';
  const form = { name: 'Ada', email, password, timezone: 'Europe/Rome', marketing_consent: false, recaptcha: 'token' };
  expect((await send('POST auth/mobile/sign_up', form)).headers).not.toHaveProperty('authorization');
  // Signing up again for an unconfirmed address sends another code, which is why lastCode below
  // reads the newest mail.
  expect((await send('POST auth/mobile/sign_up', form)).status).toBe(423);
  expect((await send('POST auth/mobile/verify', { email, code: '000000' })).status).toBe(422);

  const { headers } = await send('POST auth/mobile/verify', { email, code: lastCode() });
  const profile = await send('GET users/me', undefined, { authorization: headers.authorization ?? '' });
  expect(profile.body).toMatchObject({ name: 'Ada', workspace: null, settings: { timezone: 'Europe/Rome' } });
  expect(JSON.stringify(profile.body)).not.toContain(password);
});

test("a network's code works once and stands in for the password at the second step", async () => {
  const { body, again } = await signInByNetwork(cast.twoFactor.name);
  expect(body).toEqual({ '2fa': true, email: cast.twoFactor.email });
  expect((await again()).status).toBe(422);
  const otp_attempt = oneTimeCode(user('twoFactor').twoFactor?.secret ?? '', now);
  // No password is sent. The sign-in by network just before counts in its place, but only together
  // with a one-time code.
  expect(await statusWith((await signIn({ email: body.email, otp_attempt })).headers)).toBe(200);
});

test('who comes from a network without an address has to give and confirm a free one', async () => {
  const { status, body } = await signInByNetwork('Kim');
  const give = (email: string) => send('PUT auth/mobile/email', { id: body.id, email, marketing_consent: true });
  // The elements are evaluated in order, so the refused address comes first and shows that the id
  // stays usable for a second try.
  expect([status, (await give(cast.demo.email)).status, (await give('kim@example.com')).status]).toEqual([
    423, 422, 200,
  ]);
  const verified = await send('POST auth/mobile/verify', { email: 'kim@example.com', code: lastCode() });
  expect(await statusWith(verified.headers)).toBe(200);
});
