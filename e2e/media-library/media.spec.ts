import type { Page } from '@playwright/test';

import { drawPicture } from '../../service/pictures';
import { expect, seededWorkspace, test } from '../support';
import { dispatch, openRoute, tapPush } from '../support/bridge';

const savePicture = 'PUT /api/v1/workspaces/:workspaceId/accounts/:id/update_profile';

async function openDialog(page: Page, source: string) {
  await page.getByRole('button', { name: 'Change picture' }).tap();
  const dialog = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: source }).tap();
  return dialog;
}

test('a picture is one image and never a PDF, and picking it loads no upload client', async ({
  page,
  service,
  signIn,
}) => {
  const scripts: Promise<string>[] = [];
  page.on('response', response => response.url().endsWith('.js') && scripts.push(response.text()));
  await signIn();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await dispatch(page, 'SET_CHOSEN_ACCOUNT', { account: seededWorkspace(service.db, 'main').accounts[0] });
  await openRoute(page, 'SocialAccountSettingsNavigation', { screen: 'AccountSettingsScreen' });

  await page.getByRole('button', { name: 'Change picture' }).tap();
  await page.getByRole('button', { name: 'Cancel' }).tap();
  await expect(page.getByRole('button', { name: 'Change picture' })).toHaveAttribute('aria-busy', 'false');

  const documents = await openDialog(page, 'Files');
  expect([await documents.element().getAttribute('accept'), documents.isMultiple()]).toEqual(['image/*', false]);
  await documents.setFiles({ name: 'menu.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  await expect(page.getByText('The chosen filetype is not supported!')).toBeVisible();

  const buffer = drawPicture('landscape', 'new', 64, 64);
  await (await openDialog(page, 'Gallery')).setFiles({ name: 'new.png', mimeType: 'image/png', buffer });
  await expect.poll(() => service.requests(savePicture)).toMatchObject([{ body: { picture: { bytes: buffer } } }]);
  expect((await Promise.all(scripts)).some(script => script.includes('Tus-Resumable'))).toBe(false);
});

test("a switch made by a notification loads the other workspace's media labels", async ({ page, service, signIn }) => {
  const askedIn = () =>
    service.requests('GET /api/v1/labels/medium').map(({ headers }) => headers['kavori-workspace-id']);
  const [first, second] = (['main', 'asAdmin'] as const).map(where => String(seededWorkspace(service.db, where).id));
  await signIn();
  await page.getByRole('tab', { name: 'Media' }).tap();
  await expect.poll(askedIn).toEqual([first]);
  await tapPush(page, { type: 'post_reminder', postId: '12', workspaceId: second });
  await expect.poll(askedIn).toEqual([first, second]);
});
