/*
 * Exercises the settings and profile routes through requests to a service from withService. The
 * cases cover merging of notification settings, confirmation links that have lost their force, and
 * the grace period after an account is deleted. The last case moves the service's clock by
 * replacing db.now.
 */
import { password } from '../seed/users';
import { withService } from '../testing/client';

const { service, user, workspace, send, as } = withService();

const DAY = 24 * 60 * 60_000;
const signIn = (email: string) => send('POST auth/mobile/sign_in', { email, password });

test('a notification setting is merged into its own record, and one of another shape is refused', async () => {
  const { body: push } = await as('demo')('GET settings/notifications/push');
  const { body } = await as('demo')('PUT settings/notifications/email', { marketing: { tips: true } });
  // Only tips was sent, so the other two values must come from the stored record.
  expect(body.marketing).toEqual({ announcements: false, newsletter: true, tips: true });

  for (const change of [{ marketing: { tips: true } }, { post_failed: { frequency: 'daily' } }, { unknown: true }]) {
    expect((await as('demo')('PUT settings/notifications/push', change)).status).toBe(422);
  }
  expect((await as('demo')('GET settings/notifications/push')).body).toEqual(push);
});

test('the link for a new address is void once the change was cancelled or replaced', async () => {
  const { email } = user('demo');
  const me = user('demo');
  async function askFor(address: string) {
    await as('demo')('PATCH users/update_user_settings', { user: { unconfirmed_email: address } });
    return `GET ${/\/users\/confirmation\S+/.exec(service().db.mails.at(-1)!.text)?.[0]}`;
  }
  // The two links fail for different reasons: asking again overwrites the token of the first,
  // while cancelling leaves the second token in place but clears the address it would confirm.
  const replaced = await askFor('one@example.com');
  const cancelled = await askFor('two@example.com');
  await send(replaced);
  await as('demo')('POST users/cancel_email_change');
  await send(cancelled);
  expect(me.email).toBe(email);
});

test.each([
  [6, 200, 200],
  [8, 401, 404],
])('signing in %i days after a deletion gives %i', async (days, status, statusForMembers) => {
  const { db } = service();
  const { email } = user('demo');
  // Reads id only when called, so it may stand above the declaration of id.
  const accounts = () => as('admin', 'foreign')('GET accounts', undefined, { 'kavori-workspace-id': id });
  const id = String(workspace().id);
  await as('demo')('DELETE users', { password: '', reason: '', details: '' });
  expect((await accounts()).status).toBe(404);

  const later = db.now() + days * DAY;
  db.now = () => later;
  expect((await signIn(email)).status).toBe(status);
  expect((await accounts()).status).toBe(statusForMembers);
});
