import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { notify } from '../../service/state/users';
import { expect, seededUser, seededWorkspace, test } from '../support';
import { dispatch, expectRoute } from '../support/bridge';
import { banner, button, heading, homeTab } from '../support/locators';
import { comeBack, rowsDrawn } from '../support/time';
import { makeDefault } from '../support/workspaces';

const list = 'GET /api/v1/notifications';

const rows = (page: Page) => page.getByTestId(/^notification /);
const row = (page: Page, text: string) => rows(page).filter({ hasText: text }).first();
const bell = (page: Page) => page.getByRole('button', { name: /^Notifications/ });
const arrive = ({ db }: Service, title: string) =>
  notify(db, seededUser(db, 'demo'), 'reauth', { title, description: 'Just in' });

/** The list draws only what is near, and in any order. */
const drawnIds = (page: Page) =>
  rows(page).evaluateAll(found =>
    found
      .map(element => ({
        id: Number(element.getAttribute('data-testid')?.split(' ')[1]),
        top: element.getBoundingClientRect().top,
      }))
      .sort((a, b) => a.top - b.top)
      .map(({ id }) => id),
  );

test('pages to its end, each notification once, while some arrive and some are deleted', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn();
  await expect.poll(service.listeners).toEqual([user.id]);
  const release = service.hold(list);
  await bell(page).click();
  await expect.poll(() => user.unread_notifications).toBe(0);
  arrive(service, 'During the first load');
  // As a profile does that was asked for earlier and still has the old count.
  await dispatch(page, 'TOGGLE_INDICATOR', { showIndicator: true });
  release();
  await expect(heading(page, 'Today')).toBeVisible();
  await expect(row(page, 'A post could not be published')).toBeVisible();
  expect(service.requests(list)).toHaveLength(2);
  const live = arrive(service, 'While it is open');
  await expect.poll(async () => (await drawnIds(page))[0]).toBe(live.id);

  service.next('DELETE /api/v1/notifications/:id', { status: 500, errors: ['Not now'] });
  await row(page, 'While it is open').click({ delay: 700 });
  await button(page, 'Delete').click();
  await expect(banner(page, 'Not now')).toBeVisible();
  await button(page, 'Delete').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Options: A post could not be published').press('Enter');
  await button(page, 'Delete').press('Enter');
  await expect(page.getByRole('dialog')).toBeHidden();

  const seen = new Set<number>();
  await page.mouse.move(200, 400);
  const readOn = async () => {
    const ids = await drawnIds(page);
    expect(new Set(ids).size).toBe(ids.length);
    ids.forEach(id => seen.add(id));
    await page.mouse.wheel(0, 300);
    await rowsDrawn(page);
    return seen;
  };
  await expect
    .poll(readOn, { intervals: [50], timeout: 20_000 })
    .toEqual(new Set(user.notifications.map(({ id }) => id)));
  await expect(heading(page, 'Older')).toBeAttached();
});

test('the filter outlasts what arrives under another screen, and a live row shows under it', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn();
  await expect.poll(service.listeners).toEqual([user.id]);
  await bell(page).click();
  await button(page, 'Filter notifications').click();
  await page.getByRole('radio', { name: 'Product Updates' }).click();
  await expect(rows(page).filter({ visible: true })).toHaveCount(7);

  arrive(service, 'Of another reason');
  await row(page, 'Of another reason').click();
  await expectRoute(page, 'WorkspaceDrawer');
  const before = service.requests(list).length;
  notify(service.db, user, 'product_update', { title: 'Meanwhile', description: '' });
  await expect.poll(() => service.requests(list).length).toBe(before + 1);
  await page.goBack();
  await expect(row(page, 'Meanwhile')).toBeVisible();
  await expect(rows(page).filter({ visible: true })).toHaveCount(9);
  await expect.poll(() => user.unread_notifications).toBe(0);

  await expect(row(page, 'Meanwhile')).toContainText('a few seconds ago');
  await comeBack(page, 3 * 3_600_000);
  await expect(row(page, 'Meanwhile')).toContainText('3 hours ago');
});

test('another filter shows its list from the top, also if that holds what was read last', async ({ page, signIn }) => {
  const user = await signIn();
  user.notifications.forEach((notification, index) => {
    notification.reason = index % 2 ? 'product_update' : 'reauth';
  });
  const today = heading(page, 'Today');
  const choose = async (filter: string) => {
    await button(page, 'Filter notifications').click();
    await page.getByRole('radio', { name: filter, exact: true }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await bell(page).click();
  await choose('Product Updates');
  await expect(today).toBeInViewport();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 700);
  await expect(today).not.toBeInViewport();
  await rowsDrawn(page);
  await choose('All');
  await expect(page.getByTestId(`notification ${user.notifications[0]!.id}`)).toBeInViewport({ ratio: 1 });
});

test('what was missed comes on top, and whoever has read far down keeps their place', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn();
  const far = user.notifications[10]!;
  far.reason = 'new_member';
  await expect.poll(service.listeners).toEqual([user.id]);
  await bell(page).click();
  await expect(row(page, 'A post could not be published')).toBeVisible();
  for (const title of ['Live', 'The last one']) arrive(service, title);
  await expect(row(page, 'The last one')).toBeVisible();
  // A phone that is put away loses its connection.
  service.cutSockets();
  // One fewer than a page holds, so that the first page still has a notification that the list knows.
  const missed = Array.from({ length: 19 }, () => arrive(service, 'While it was away').id);
  await expect.poll(async () => (await drawnIds(page))[0]).toBe(missed.at(-1));

  // The page after the next is still on its way at the end of this test.
  service.next(list, {});
  service.hold(list);
  const read = page.getByTestId(`notification ${far.id}`);
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await rowsDrawn(page);
    await expect(read).toBeInViewport({ timeout: 100 });
  }).toPass();
  const place = async () => Math.round((await read.boundingBox())?.y ?? 0);
  const before = await place();
  arrive(service, 'While reading');
  await expect.poll(() => user.unread_notifications).toBe(0);
  await expect.poll(place).toBe(before);

  await read.click();
  await expectRoute(page, 'WorkspaceDrawer');
  const loads = service.requests(list).length;
  arrive(service, 'Under another screen');
  await expect.poll(() => service.requests(list).length).toBe(loads + 1);
  await page.goBack();
  await expect.poll(() => service.requests(list).length).toBe(loads + 2);
  await expect.poll(place).toBe(before);
});

test('a failed load is not shown as empty, an odd row does no harm, and deleting the last one empties it', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn('admin');
  user.notifications = JSON.parse('[{ "id": 1, "reason": null, "details": null }]');
  service.next(list, { status: 500, errors: ['Not now'] });
  await bell(page).click();
  await button(page, 'Try again').click();
  await rows(page).click();
  await page.getByRole('button', { name: /^Options/ }).click();
  await button(page, 'Delete').click();
  await expect(page.getByText('You have no notifications')).toBeVisible();
});

test('rows lead to the post, the reminder, the tabs and the web', async ({ page, service, signIn }) => {
  const { notifications } = await signIn();
  const [failed] = notifications;
  await bell(page).click();
  await row(page, 'A post could not be published').click();
  await expectRoute(page, 'PostDetailsModalScreen', { postId: failed?.details.post_id });
  await page.goBack();
  await row(page, 'Time to post').click();
  await expect(heading(page, 'Post Reminder')).toBeVisible();
  await page.goBack();

  const popup = page.waitForEvent('popup');
  await row(page, 'New: best times to post').click();
  await expect(heading(await popup, 'Product updates')).toBeVisible();

  await row(page, 'A post waits for your approval').click();
  await expectRoute(page, 'PostsTab');
  await expect.poll(() => service.requests('GET /api/v1/posts').at(-1)?.query.state).toBe('scheduled_pending');
});

test('a note in another workspace opens there, with its rights, above its posts tab', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn();
  const cafe = seededWorkspace(service.db, 'asAdmin');
  Object.assign(
    cafe.members.find(member => member.user === user)!,
    { role: 'client', post_actions: false },
  );
  await bell(page).click();

  service.next(makeDefault, { status: 500, errors: ['Not now'] });
  await row(page, cafe.name).click();
  await expect(banner(page, 'Not now')).toBeVisible();

  await row(page, cafe.name).click();
  await expect(page.getByTestId(/^note /).filter({ hasText: 'is this ready' })).toBeVisible();
  await expect(button(page, 'More actions')).toBeHidden();
  await page.goBack();
  await expectRoute(page, 'PostsTab');
  await expect(homeTab(page)).toBeHidden();
  expect(user.workspace).toBe(cafe.id);
});
