import type { Page } from '@playwright/test';

import { drawPicture } from '../../service/pictures';
import { tile } from '../media-library/support';
import { expect, test } from '../support';
import { accounts, editor, openComposer, send, watchPosts } from '../support/composer';
import { banner, button, field, heading } from '../support/locators';
import { front, openOption, pickUnit, switchTo } from './support';

const { linkedin, mastodon } = accounts;
const card = (page: Page, number: number) => page.getByRole('group', { name: `Comment ${number}` });

async function write(page: Page, text: string) {
  await front(page, '+ Add follow-up comment').click();
  await page.getByRole('dialog').getByRole('textbox').fill(text);
  await save(page);
}

async function save(page: Page) {
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

async function describePicture(page: Page, text: string) {
  await front(page, 'Options: Media 1').click();
  await front(page, 'Alternative text').click();
  const popUp = page.getByRole('dialog').last();
  await popUp.getByRole('textbox', { name: /alt/i }).fill(text);
  await front(page, 'Save').click();
  await expect(page.getByRole('dialog')).toHaveCount(1);
}

test('comments are written with the tools of the composer, for each account apart', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page, linkedin, mastodon);
  await editor(page).fill('Fjords everywhere');
  await openOption(page, 'Follow-Up Comments');
  await write(page, 'First');
  await write(page, 'Second');
  await front(page, '+ Add follow-up comment').click();
  await expect(banner(page, 'more than 2 follow up comments')).toBeVisible();

  await switchTo(page, mastodon);
  await expect(heading(page, 'Thread maker')).toBeVisible();
  await front(page, '+ Make a thread').click();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Save' })).toBeDisabled();
  await editor(page).fill('a'.repeat(501));
  await expect(front(page, 'Save')).toBeDisabled();
  await editor(page).fill('');
  await editor(page).pressSequentially('Ask @ja');
  await page.getByRole('dialog').getByText('Jane Doe').first().click();

  service.next('PUT /api/v1/ai/text', { status: 500, errors: ['No words'] }, { answer: { text: 'today' } });
  for (const outcome of [banner(page, 'No words'), page.getByRole('dialog').getByText('today').first()]) {
    await front(page, 'AI Assist').click();
    await front(page, 'Complete text').click();
    await expect(outcome).toBeAttached();
  }
  expect(service.requests('PUT /api/v1/ai/text').at(-1)?.body).toMatchObject({ providers: ['mastodon'] });
  await front(page, 'Hashtags').click();
  await page
    .getByRole('dialog', { name: 'Hashtags' })
    .getByRole('button', { name: /#fjords/i })
    .first()
    .click();
  await page.keyboard.press('Escape');

  await page.getByRole('checkbox', { name: 'Add a delay' }).click();
  await field(page, 'Post comment after').fill('15');
  await pickUnit(page, 'Hours');
  await front(page, 'Language: EN').click();
  await page.getByRole('searchbox').fill('ger');
  await page.getByRole('menuitemradio', { name: /^German/ }).click();

  let release = () => {};
  const released = new Promise<void>(resolve => (release = resolve));
  await page.route('**/upload', route => released.then(() => route.continue()));
  const chooser = page.waitForEvent('filechooser');
  await front(page, 'Add media').click();
  await button(page, 'Gallery').click();
  await (
    await chooser
  ).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: drawPicture('landscape', 'a', 90, 60) });
  await expect(page.getByRole('dialog').getByText('0%')).toBeVisible();
  await expect(front(page, 'Save')).toBeDisabled();
  release();
  await describePicture(page, 'A lake');
  await save(page);
  await expect(card(page, 1)).toHaveText(/^DEPost Delay: 15 HourAsk @jane\S* ?today #fjords\w*ALT$/i);
  await front(page, 'Save').click();

  // Nothing of this visit stays.
  await openOption(page, 'Follow-Up Comments');
  await front(page, 'Delete').first().dblclick();
  await expect(card(page, 1)).toHaveText('Second');
  await switchTo(page, mastodon);
  await front(page, 'Edit').click();
  await describePicture(page, 'Forgotten');
  await save(page);
  await front(page, 'Cancel').click();

  await send(page, 'Publish');
  const plain = { media: [], delay: { duration: 0, unit: 'Minute' }, language: 'en' };
  await expect.poll(posts).toMatchObject([
    { to: linkedin, comments: ['First', 'Second'].map(text => ({ ...plain, text })) },
    {
      to: mastodon,
      type: 'status',
      comments: [
        {
          text: expect.stringMatching(/^Ask @mention\[/),
          media: { type: 'photo', caption: 'A lake' },
          delay: { duration: 15, unit: 'Hour' },
          language: 'de',
        },
      ],
    },
  ]);
});

test('a copy from the library that comes late reaches no other comment', async ({ page, service, signIn }) => {
  const copy = 'POST /api/v1/media/from-library';
  await signIn();
  await openComposer(page, linkedin);
  await openOption(page, 'Follow-Up Comments');

  const takeFromLibrary = async () => {
    await front(page, 'Add media').click();
    await button(page, 'Media Library').click();
    await tile(page, 'Lofoten 1.png').click();
  };
  const release = service.hold(copy);
  await front(page, '+ Add follow-up comment').click();
  await takeFromLibrary();
  for (const left of [1, 0]) {
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(left);
  }

  await front(page, '+ Add follow-up comment').click();
  const answered = page.waitForResponse('**/media/from-library');
  release();
  await answered;
  await takeFromLibrary();
  await expect(front(page, 'Options: Media 1')).toBeVisible();
  await save(page);
  await expect(card(page, 1).locator('img')).toBeVisible();
});

test('a comment takes its medium from each outside source, and bold letters from the bar', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  const panel = page.getByRole('dialog').last();
  const useFirst = async () => {
    await expect(front(page, 'Use Media')).toBeDisabled();
    await panel.getByRole('checkbox').first().click();
    await front(page, 'Use Media').click();
  };
  const sources = {
    'Upload from URL': async () => {
      await field(page, 'Upload from external URL').fill('https://example.com/harbour.png');
      await front(page, 'Use Media').click();
    },
    'Kavori AI': useFirst,
    Unsplash: useFirst,
    Giphy: () => panel.getByRole('button', { name: /GIF 1$/ }).click(),
  };
  await signIn();
  await openComposer(page, accounts.twitter);
  await editor(page).fill('A thread');
  await openOption(page, 'Follow-Up Comments');

  for (const [source, take] of Object.entries(sources)) {
    await front(page, '+ Add follow-up comment').click();
    await front(page, 'Add media').click();
    await button(page, source).click();
    await take();
    await expect(front(page, 'Options: Media 1')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await save(page);
  }
  await front(page, '+ Add follow-up comment').click();
  await editor(page).fill('Loud');
  await page.keyboard.press('ControlOrMeta+a');
  await front(page, 'Bold').click();
  await save(page);
  await front(page, 'Save').click();

  await send(page, 'Publish');
  const media = ['photo', 'photo', 'photo', 'gif'].map(type => ({ media: { type } }));
  await expect.poll(posts).toMatchObject([{ type: 'status', comments: [...media, { text: '𝗟𝗼𝘂𝗱' }] }]);
});
