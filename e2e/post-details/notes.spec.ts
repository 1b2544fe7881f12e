import { cast, expect, seededUser, test } from '../support';
import { enterCredentials } from '../support/auth';
import { dispatch, openRoute } from '../support/bridge';
import { banner, button } from '../support/locators';
import { addPost, answer, closePost, noteField, openPost } from './support';

test('notes mention members, survive a refusal, and are edited beside a half-written one', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn();
  const admin = seededUser(service.db, 'admin');
  const note = (user_id: number, text: string) => ({
    id: service.db.nextId(),
    user_id,
    text,
    created_at: '2025-01-01T00:00:00Z',
  });
  const post = addPost(service, { notes: [note(admin.id, 'Not yours'), note(user.id, 'First')] });
  const menus = page.getByRole('button', { name: /^More actions: / });
  const field = noteField(page);
  service.next('GET /api/v1/notes', { status: 500, errors: ['No notes now'] });
  await openPost(page, post);
  await button(page, 'Try again').click();
  await expect(page.getByText('View all 2 notes')).toBeVisible();
  await expect(menus).toHaveCount(1);

  const members = 'GET /api/v1/mentions/post_members/:id';
  service.next(members, { status: 500, errors: ['No members now'] });
  await field.pressSequentially('@A');
  await expect(banner(page, 'No members now')).toBeVisible();
  await field.fill('');

  await field.pressSequentially('Look @A');
  const suggestions = page.getByRole('group', { name: 'Suggestions' });
  await expect(suggestions).toContainText(admin.name);
  await expect(suggestions).not.toContainText(user.name);
  await suggestions.getByRole('button', { name: admin.name }).click();
  await field.pressSequentially('@zzz');
  await expect(suggestions).toHaveCount(0);
  expect(service.requests(members)).toHaveLength(2);

  service.next('POST /api/v1/posts/:id/notes', { status: 500, errors: ['Not now'] });
  await button(page, 'Send').click();
  await expect(banner(page, 'Not now')).toBeVisible();
  const sent = page.getByText('Content successfully submitted.');
  await expect(sent).toHaveCount(0);
  await button(page, 'Send').click();
  await expect(field).toHaveValue('');
  await expect(sent).toBeAttached();
  await expect(page.getByText(`Look ${admin.name} @zzz`)).toBeInViewport();
  expect(post.notes.at(-1)?.text).toBe(`Look @mention[${admin.name}](${admin.id}) @zzz`);

  await field.fill('Half');
  for (const [menu, text] of [
    [menus.last(), /^Look/],
    [menus.first(), 'First'],
  ] as const) {
    await menu.click();
    await button(page, 'Edit').click();
    await expect(field).toHaveValue(text);
  }
  await expect(field).toBeFocused();
  await field.fill('Better');
  await button(page, 'Save').click();
  await expect(page.getByText('Better (edited)')).toBeVisible();
  await expect(field).toHaveValue('Half');

  // Refused, taken, and taken without an answer.
  service.next('DELETE /api/v1/posts/:id/notes/:noteId', { status: 403 }, {}, { lost: true });
  for (const outcome of [
    banner(page, 'You cannot delete this note'),
    page.getByText('View all 2 notes'),
    page.getByText('View all 1 notes'),
  ]) {
    await menus.first().click();
    await button(page, 'Delete').click();
    await answer(page, 'Delete');
    await expect(outcome).toBeVisible();
  }
  await expect(page.getByText('Better')).toHaveCount(0);
});

test('a note whose answer is lost goes out once, and one that fails after its screen was left is kept', async ({
  page,
  service,
  signIn,
}) => {
  const add = 'POST /api/v1/posts/:id/notes';
  await signIn();
  const post = addPost(service);
  await openPost(page, post);
  await noteField(page).fill('Only once');
  service.next(add, { lost: true });
  await button(page, 'Send').dblclick();
  await expect(page.getByText('Only once', { exact: true })).toBeInViewport();
  await expect(noteField(page)).toHaveValue('');
  expect(post.notes.map(({ text }) => text)).toEqual(['Only once']);

  await noteField(page).fill('Not lost');
  const refuse = service.hold(add, { status: 500, errors: ['Not now'] });
  await button(page, 'Send').click();
  await closePost(page);
  refuse();
  await expect(banner(page, 'Not now')).toBeVisible();
  await openPost(page, post);
  await expect(noteField(page)).toHaveValue('Not lost');

  // It stands there also while it is on its way, and may be sent again.
  const take = service.hold(add);
  await button(page, 'Send').click();
  await closePost(page);
  await openPost(page, post);
  await button(page, 'Send').click();
  await expect(button(page, 'Send')).toHaveCount(0);
  take();
  await expect(noteField(page)).toHaveValue('');
  await expect(page.getByText('View all 2 notes')).toBeVisible();
  expect(post.notes.map(({ text }) => text)).toEqual(['Only once', 'Not lost']);

  await noteField(page).fill('Not yours');
  await dispatch(page, 'LOG_OUT');
  await openRoute(page, 'SignInScreen');
  await enterCredentials(page, cast.admin.email);
  await openPost(page, post);
  await expect(noteField(page)).toHaveValue('');
});
