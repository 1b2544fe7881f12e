import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { optionsOf } from '../composer-media/support';
import { expect, seededUser, seededWorkspace, test } from '../support';
import { expectRoute, openRoute, shareInto } from '../support/bridge';
import { editor, pastePictures, watchPosts } from '../support/composer';
import { homeLoaded } from '../support/home';
import { banner, button, heading, homeTab } from '../support/locators';
import { comeBack } from '../support/time';

const create = 'POST /api/v1/posts/schedule';
const newest = 'Chasing the northern lights';

const idea = (page: Page, text: string) => page.getByRole('button', { name: text });
const stored = ({ db }: Service, text: string) =>
  seededWorkspace(db, 'main').posts.find(post => post.text?.startsWith(text));

async function act(page: Page, row: string) {
  await button(page, 'More actions').click();
  await button(page, row).click();
}

async function savePrivately(page: Page) {
  await button(page, 'Save Draft').click();
  await page.getByRole('button', { name: /^Private/ }).click();
}

test('a new idea is stored only when it is whole, and keeps its content until then', async ({
  page,
  service,
  signIn,
}) => {
  const made = watchPosts(service);
  await signIn();
  await button(page, 'Add new').click();
  await button(page, 'Save Draft').click();
  await expect(banner(page, "Drafts can't be blank")).toBeVisible();

  await editor(page).fill('Glacier week. With crampons');
  const release = service.hold('POST /upload');
  await pastePictures(page, 'glacier.png');
  await expect(page.getByText('0%', { exact: true })).toBeVisible();
  await button(page, 'Save Draft').click();
  await expect(banner(page, 'Please wait for your media to finish processing')).toBeVisible();
  release();
  await optionsOf(page, 1).waitFor();

  await page.route(
    '**/job_status/*',
    async route => {
      const [{ id }] = (service.requests(create).at(-1)!.body as { bulk: { posts: [{ id: string }] } }).bulk.posts;
      await route.fulfill({ json: { status: 'complete', payload: { failures: { [id]: [{ message: 'No room' }] } } } });
    },
    { times: 1 },
  );
  service.next(create, { answer: { job_id: 'refused' } });
  await button(page, 'Save Draft').click();
  await page.getByRole('button', { name: /^Public/ }).click();
  await expect(banner(page, 'No room')).toBeVisible();

  await savePrivately(page);
  await expect(idea(page, 'Glacier week')).toBeInViewport();
  expect(made()).toMatchObject([
    { state: 'draft_private', type: 'photo', text: 'Glacier week. With crampons', media: [{ type: 'photo' }] },
  ]);
});

test('an idea whose answer is lost is stored once', async ({ page, service, signIn }) => {
  const made = watchPosts(service);
  await signIn();
  await homeLoaded(page);
  await button(page, 'Add new').click();
  await editor(page).fill('Glacier week');
  service.next(create, { lost: true });
  await savePrivately(page);
  await expect(idea(page, 'Glacier week')).toBeInViewport();
  expect([made().length, service.requests(create).length]).toEqual([1, 1]);
});

test('an idea keeps its shortcodes for the post that is made of it', async ({ page, service, signIn }) => {
  const made = watchPosts(service);
  await signIn();
  await homeLoaded(page);
  await button(page, 'Add new').click();
  await editor(page).pressSequentially('Use {{pro');
  await button(page, 'promo').click();
  await expect(editor(page)).toHaveValue('Use {{promo}} ');
  await savePrivately(page);
  await expect.poll(made).toMatchObject([{ text: 'Use @shortcode[{{promo}}](promo) ' }]);
});

test('a reload of an idea shows what a colleague has made of it', async ({ page, service, signIn }) => {
  await signIn();
  await idea(page, newest).click();
  await expect(page.getByText('View all 3 notes')).toBeVisible();
  stored(service, newest)!.text = 'Chasing the midnight sun';
  await button(page, 'Reload').click();
  // The list beneath has it too.
  await expect(page.getByText('Chasing the midnight sun', { exact: true }).last()).toBeVisible();
});

test('every way out of a new idea asks first, and the composer then opens empty', async ({ page, signIn }) => {
  await signIn();
  await button(page, 'Add new').click();
  await button(page, 'Cancel').click();
  await button(page, 'Add new').click();
  await editor(page).fill('Half a thought');

  const question = page.getByText('Discard draft idea?');
  for (const leave of [() => button(page, 'Cancel').click(), () => button(page, 'Back').click()]) {
    await leave();
    await expect(question).toBeVisible();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
    await expect(question).toBeHidden();
  }
  await page.goBack();
  await button(page, 'Discard').click();
  await expect(heading(page, 'Create Draft Idea')).toBeHidden();
  await button(page, 'Create post').click();
  await expect(editor(page)).toHaveValue('');
});

test('an idea that is deleted after its use can be left before that, but not until it has become a post', async ({
  page,
  service,
  signIn,
}) => {
  const loading = page.getByRole('dialog', { name: 'Loading' });
  const useAndDelete = async () => {
    await act(page, 'Use');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Delete', exact: true }).click();
  };
  await signIn();
  await idea(page, newest).click();
  await expect(page.getByText('View all 3 notes')).toBeVisible();
  const load = service.hold('GET /api/v1/posts/:id');
  await useAndDelete();
  await expect(loading).toBeVisible();
  await page.goBack();
  await expect(loading).toHaveCount(0);
  load();

  const release = service.hold('DELETE /api/v1/posts');
  await useAndDelete();
  await expect(loading.filter({ hasNot: page.getByRole('button') })).toBeVisible();
  await page.goBack();
  release();
  await expect(editor(page)).toHaveValue(new RegExp(newest));
});

test('an idea that is deleted after its use is not lost to a share or a lost answer that come meanwhile', async ({
  page,
  service,
  signIn,
}) => {
  const guests = 'Postcards from our guests';
  const useAndDelete = async (text: string, fault?: { lost: true }) => {
    await idea(page, text).click();
    const release = service.hold('DELETE /api/v1/posts', fault);
    await act(page, 'Use');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Delete', exact: true }).click();
    await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
    return release;
  };
  await page.clock.install();
  await signIn();
  const answerDeletion = await useAndDelete(newest);
  await shareInto(page, { target: 'composer', entries: [{ mimeType: 'text/plain', data: 'A quote' }] });
  answerDeletion();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(editor(page)).toHaveValue(new RegExp(newest));
  await button(page, 'Close').click();
  await button(page, 'Discard').click();

  const loseAnswer = await useAndDelete(guests, { lost: true });
  service.always('GET /api/v1/posts/:id', { status: 500 });
  loseAnswer();
  await expect(async () => {
    await page.clock.runFor(1000);
    await expect(editor(page)).toHaveValue(new RegExp(guests), { timeout: 200 });
  }).toPass({ intervals: [0] });
});

test('nothing can be added to a new idea while it is being saved', async ({ page, service, signIn }) => {
  await signIn();
  await button(page, 'Add new').click();
  await editor(page).fill('Glacier week');
  const release = service.hold(create);
  await savePrivately(page);
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  await page.goBack();
  await expectRoute(page, 'NewDraftScreen');
  release();
  await expect(idea(page, 'Glacier week')).toBeInViewport();
});

test('the details, the list and the strip follow an edit, a switch and a deletion', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await button(page, 'Draft Ideas').click();
  await expect(idea(page, 'Series idea')).toBeAttached();
  await idea(page, newest).click();
  await expect(page.getByText('View all 3 notes')).toBeVisible();

  await act(page, 'Edit');
  await editor(page).fill('Never saved');
  await button(page, 'Cancel').click();
  await act(page, 'Edit');
  await expect(editor(page)).toHaveValue(new RegExp(newest));
  await editor(page).fill('Aurora diary');
  await button(page, 'Save Changes').click();
  await expectRoute(page, 'DraftDetailsScreen');
  // After the edit and after the switch: the list beneath stays as it is meanwhile.
  const answers = [1, 2].map(() => service.hold('GET /api/v1/posts'));
  await act(page, 'Make private');
  await expect
    .poll(() => stored(service, 'Aurora diary'))
    .toMatchObject({ state: 'draft_private', media: [{ type: 'photo' }] });
  stored(service, 'Aurora diary')!.text = 'Aurora diary, by a colleague';
  await act(page, 'Edit');
  await expect(editor(page)).toHaveValue('Aurora diary, by a colleague');
  await button(page, 'Cancel').click();
  await expectRoute(page, 'DraftDetailsScreen');
  await page.goBack();

  await expect(idea(page, 'Aurora diary')).toContainText('Private');
  answers.forEach(answer => answer());
  await idea(page, 'Aurora diary').click();
  await act(page, 'Delete');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  await expectRoute(page, 'DraftsScreen');
  await expect(idea(page, 'Aurora diary')).toBeHidden();
  await homeTab(page).click();
  await expect(idea(page, 'Postcards from our guests')).toBeInViewport();
});

test('notes that could not be loaded never look like none, also after an edit of their idea', async ({
  page,
  service,
  signIn,
}) => {
  const loadNotes = 'GET /api/v1/notes';
  await signIn();
  await homeLoaded(page);
  service.next(loadNotes, { status: 500 });
  await idea(page, newest).click();
  await button(page, 'Try again').waitFor();
  await act(page, 'Edit');
  await editor(page).fill('Aurora diary');
  await button(page, 'Save Changes').click();
  await button(page, 'Try again').click();
  await expect(page.getByText('View all 3 notes')).toBeVisible();
});

test('whoever reads the notes of an idea keeps their place when they come back to the app', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  const user = await signIn();
  const post = stored(service, newest)!;
  const note = (index: number) => ({ ...post.notes[0]!, id: service.db.nextId(), text: `Thought ${index}` });
  post.notes = Array.from({ length: 30 }, (_, index) => note(index));
  await idea(page, newest).click();
  const read = page.getByText('Thought 12');
  await read.scrollIntoViewIfNeeded();
  const place = await read.boundingBox();

  post.notes.push(note(30));
  user.unread_notifications = 7;
  await comeBack(page);
  await expect(page.getByText('View all 31 notes')).toBeAttached();
  // A list that follows its end does so twice, the second time after 300 ms.
  await page.clock.runFor(1000);
  expect(await read.boundingBox()).toEqual(place);
});

test('an idea that a colleague has deleted is gone once it was tapped', async ({ page, service, signIn }) => {
  await signIn();
  await homeLoaded(page);
  const { posts } = seededWorkspace(service.db, 'main');
  posts.splice(posts.indexOf(stored(service, newest)!), 1);
  await idea(page, newest).click();
  await expect(banner(page, 'not found')).toBeVisible();
  await expectRoute(page, 'HomeScreen');
  await expect(idea(page, newest)).toHaveCount(0);
});

test('"Delete after use" opens the composer only when the idea is gone', async ({ page, service, signIn }) => {
  await signIn();
  await idea(page, newest).click();
  service.next('DELETE /api/v1/posts', { answer: { deleted_ids: [] } });
  await act(page, 'Use');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(banner(page, "You're not allowed to delete this post")).toBeVisible();
  await expectRoute(page, 'DraftDetailsScreen');

  stored(service, newest)!.text = `${newest}, and what was written elsewhere since`;
  await act(page, 'Use');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(editor(page)).toHaveValue(/written elsewhere since$/);
  expect(stored(service, newest)).toBeUndefined();
});

test('an admin may all but switch the idea of another', async ({ page, signIn }) => {
  await signIn('admin');
  await idea(page, newest).click();
  await button(page, 'More actions').click();
  await expect(page.getByRole('dialog').getByRole('button').filter({ hasText: /./ })).toHaveText([
    'Use',
    'Edit',
    'Delete',
  ]);
  await button(page, 'Use').click();
  await button(page, "Don't delete").click();
  await expect(editor(page)).toHaveValue(new RegExp(newest));
});

test('an editor sees the public ideas, mentions their author in a note, and uses one unasked', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('editor');
  await homeLoaded(page);
  await openRoute(page, 'DraftsScreen');
  await expect(idea(page, 'Series idea')).toBeAttached();
  await expect(idea(page, 'Interview with the hut keeper')).toHaveCount(0);

  await idea(page, newest).click();
  await page.getByRole('textbox').pressSequentially('@May');
  await page.getByRole('button', { name: /^Maya Lindqvist/ }).click();
  await button(page, 'Send').click();
  await expect(page.getByText('View all 4 notes')).toBeVisible();
  expect(seededUser(service.db, 'demo').notifications[0]?.details.post_id).toBe(stored(service, newest)?.id);

  await button(page, 'More actions').click();
  await expect(page.getByRole('dialog').getByRole('button').filter({ hasText: /./ })).toHaveText(['Use']);
  await button(page, 'Use').click();
  await expect(editor(page)).toHaveValue(new RegExp(newest));
});
