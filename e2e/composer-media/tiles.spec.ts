import { expect, test } from '../support';
import { accounts, editor, openComposer } from '../support/composer';
import { banner, button, field } from '../support/locators';
import {
  addMedia,
  box,
  dialog,
  kind,
  optionsOf,
  photo,
  pick,
  reopen,
  save,
  sendAs,
  tileOption,
  video,
} from './support';

test('a reel gets its cover and options, and has them again when it is edited', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, accounts.instagram);
  const job = service.hold('GET /api/v1/job_status/:id');
  await pick(page, 'Media', video());
  await expect(page.getByText('Processing')).toBeVisible();
  await button(page, 'Next').click();
  await expect(banner(page, 'Please wait for your media to finish processing')).toBeVisible();
  job();
  await expect(kind(page, 'Reel')).toHaveAttribute('aria-selected', 'true');
  await kind(page, 'Post').click();
  await expect(page.getByText('Instagram videos can only be posted as Reels or Stories')).toBeVisible();
  await expect(button(page, 'Media')).toBeDisabled();

  await tileOption(page, 1, 'Edit thumbnail');
  await dialog(page).getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText('2 of 3')).toBeVisible();
  service.next('POST /upload', { status: 422, errors: ['Not this one'] });
  await pick(page, 'Upload image', photo('cover.png'));
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(dialog(page)).toHaveCount(1);
  const stalled = service.hold('POST /upload');
  await pick(page, 'Upload image', photo('late.png'));
  await dialog(page).last().getByRole('button', { name: 'Cancel' }).click();
  await expect(dialog(page)).toHaveCount(1);
  stalled();
  await pick(page, 'Upload image', photo('cover.png'));
  await expect(page.getByText('4 of 4')).toBeVisible();
  await expect(dialog(page)).toHaveCount(1);
  await save(page);
  const cover = button(page, 'Media 1').locator('img').last();
  await expect(cover).toHaveAttribute('src', /\/files\//);

  await box(page, 'Also share to feed').click();
  await field(page, 'Rename audio').fill('Waves');
  await field(page, 'Link in bio').fill('two words');
  await expect(page.getByText('Invalid url')).toBeVisible();
  await field(page, 'Link in bio').fill('https://example.com/fjords');
  await page.getByRole('radio', { name: 'Get a reminder' }).click();
  await expect(field(page, 'Rename audio')).toBeHidden();
  await page.getByRole('radio', { name: 'Post automatically' }).click();

  const [post] = await sendAs(page, service, 'Draft');
  expect(post).toMatchObject({
    url: 'https://example.com/fjords',
    details: { type: 'reel', reminder: false, feed: false, audio: 'Waves' },
    media: [{ default_thumbnail: 3, thumbnails: { length: 4 } }],
  });
  await reopen(page, service, post);
  await expect(cover).toHaveAttribute('src', /\/files\//);
  await expect(field(page, 'Rename audio')).toHaveValue('Waves');
  await expect(box(page, 'Also share to feed')).not.toBeChecked();
});

test('the pages of a PDF become a described LinkedIn document, fixed once published', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openComposer(page, accounts.linkedin);
  await editor(page).fill('Our catalogue');
  const buffer = Buffer.from('%PDF /Type /Pages /Type /Page /Type /Page /Type/Page');
  await pick(page, 'Media', { name: 'tours.pdf', mimeType: 'application/pdf', buffer });
  await tileOption(page, 3, 'Remove');
  await expect(optionsOf(page, 3)).toBeHidden();
  await optionsOf(page, 2).click();
  await button(page, 'Alternative text').click();
  await field(page, 'Alternative Text').fill('A map');
  await save(page);
  await expect(page.getByText('ALT', { exact: true })).toBeVisible();
  await box(page, 'Post photos as PDF document').click();
  await field(page, 'Title').fill('Tours');

  const [post] = await sendAs(page, service, 'Publish');
  expect(post).toMatchObject({ title: 'Tours', details: { type: 'document' }, media: [{}, { caption: 'A map' }] });
  await reopen(page, service, post);
  await expect(button(page, 'Media 2, A map')).toBeVisible();
  await expect(optionsOf(page, 1)).toBeHidden();
  await expect(button(page, 'Media')).toBeDisabled();
  await expect(box(page, 'Post photos as PDF document')).toBeHidden();
});

test('TikTok sends what its block shows', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, accounts.tiktok);
  await addMedia(page, video());
  const disclosure = page.getByRole('switch', { name: 'Disclose video content' });
  const chooseLevel = async (name: string) => {
    await page.getByRole('button', { name: /^Who can view/ }).click();
    await page.getByRole('menuitemradio', { name }).click();
  };
  await expect(box(page, 'Comment')).toBeChecked();
  await expect(box(page, 'Duet')).toBeDisabled();
  await box(page, 'Comment').click();
  await box(page, 'Stitch').click();

  await disclosure.click();
  await box(page, 'Your brand').click();
  await chooseLevel('Only me');
  await expect(banner(page, 'Branded content videos cannot be set to private')).toBeVisible();
  for (const name of ['Branded Content Policy', 'Music Usage Confirmation']) {
    const opened = page.context().waitForEvent('page');
    await page.getByRole('link', { name }).click();
    await expect(await opened).toHaveURL(/\/site$/);
    await (await opened).close();
  }
  await disclosure.click();
  await chooseLevel('Only me');
  await expect(disclosure).toBeDisabled();

  const [post] = await sendAs(page, service, 'Draft');
  expect(post?.details).toEqual({ privacy: 'SELF_ONLY', comment: false, stitch: true, hasDiscloseVideoContent: false });
  await reopen(page, service, post);
  await expect(button(page, 'Who can view this video?: Only me')).toBeVisible();
  await expect(box(page, 'Comment')).not.toBeChecked();
});
