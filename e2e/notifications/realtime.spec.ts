import { notify } from '../../service/state/users';
import { expect, seededWorkspace, test } from '../support';
import { dispatch, tapPush } from '../support/bridge';
import { somePostId } from '../support/posts';

const details = { title: 'A note', description: 'Have a look' };
const unread = { name: 'Notifications, some unread' };

test('unread notifications of the profile mark the bell', async ({ page, signIn }) => {
  await signIn();
  await expect(page.getByRole('button', unread)).toBeVisible();
});

test('a notification marks the bell and reloads the first page; in the open centre it is read at once', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn('admin');
  await expect(page.getByRole('button', { name: 'Notifications', exact: true })).toBeVisible();
  await expect.poll(service.listeners).toEqual([user.id]);

  notify(service.db, user, 'post_note', details);
  await expect(page.getByRole('button', unread)).toBeVisible();
  await expect
    .poll(() => service.requests('GET /api/v1/notifications'))
    .toMatchObject([{ query: { page: '0' }, status: 200 }]);

  await dispatch(page, 'TOGGLE_FOCUS', { focused: true });
  notify(service.db, user, 'post_note', details);
  await expect(page.getByRole('button', unread)).toBeHidden();
  await expect.poll(() => user.unread_notifications).toBe(0);
});

test('there is one connection: after a switch, a cut and a lost network, and none after the sign-out', async ({
  page,
  context,
  service,
  signIn,
}) => {
  const user = await signIn();
  await expect.poll(service.listeners).toEqual([user.id]);

  const workspaceId = String(seededWorkspace(service.db, 'asAdmin').id);
  await tapPush(page, { type: 'story', postId: somePostId(service, 'asAdmin'), workspaceId });
  await expect(page.getByRole('heading', { name: 'Post Reminder' })).toBeVisible();
  expect(service.listeners()).toEqual([user.id]);

  service.cutSockets();
  await expect.poll(service.listeners).toEqual([user.id]);

  await context.setOffline(true);
  service.cutSockets();
  await expect(page.getByText('No internet connection.')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('No internet connection.')).toBeHidden();
  await expect.poll(service.listeners).toEqual([user.id]);

  await dispatch(page, 'LOG_OUT');
  await expect.poll(service.listeners).toEqual([]);
});
