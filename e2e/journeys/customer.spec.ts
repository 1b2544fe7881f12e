import type { Page } from '@playwright/test';

import { userByEmail } from '../../service/state/users';
import { rows } from '../analytics/support';
import { optionsOf, photo } from '../composer-media/support';
import { dialog, noteField, postClosed } from '../post-details/support';
import { cards, cell, expectCells, now } from '../posts/support';
import { expect, test } from '../support';
import { openSignInScreen } from '../support/auth';
import { account, editor } from '../support/composer';
import { authorizationOpenedBy } from '../support/connection';
import { button, field, link, tab } from '../support/locators';
import { choose } from '../support/workspaces';

test.use({ now });

const facebook = { name: 'Fjord Cabins', text: 'Cabins are open, bring your friends' };
const linkedin = { name: 'Fjord Cabins AS', text: 'Cabins are open, bring your team' };

async function tap(page: Page, ...names: string[]) {
  for (const name of names) await button(page, name).tap();
}

async function connectPage(page: Page, network: string, name: string) {
  const window = await authorizationOpenedBy(page, () => tap(page, network, 'Page'));
  await window.waitForURL('**/authorize/*');
  // The app closes the window in the middle of the touch, which can fail the touch. That it closes is the proof.
  await Promise.all([window.waitForEvent('close'), tap(window, 'Allow').catch(() => {})]);
  await tap(page, `+ Connect: ${name}`);
  await expect(page.getByRole('listitem').filter({ hasText: name })).toContainText('Connected');
  await tap(page, 'Back');
}

test("a customer's whole road by touch: from the sign-up to a published post in the analytics", async ({
  page,
  service,
}) => {
  test.setTimeout(180_000);

  await test.step('sign up', async () => {
    await openSignInScreen(page);
    await link(page, 'Sign up').tap();
    await field(page, 'Name').tap();
    // The keyboard's return key leads from field to field.
    for (const text of ['Ada', 'ada@example.com', 'pass.word(1', 'pass.word(1']) {
      await page.keyboard.insertText(text);
      await page.keyboard.press('Enter');
    }
    const confirm = page.getByRole('button', { name: /^(Confirm|Verify) account/i });
    await expect(confirm).toBeVisible();
    await page.getByRole('textbox').fill(userByEmail(service.db, 'ada@example.com')!.confirmationCode!);
    await confirm.tap();
    await choose(page, 'Which type of Kavori user', 'Small Business Owner');
    await choose(page, 'How did you find out', 'Google');
    await choose(page, 'How do you expect', 'Other');
    await tap(page, 'Continue');
  });

  await test.step('make a workspace with two networks', async () => {
    await field(page, 'Workspace name').fill('Cabins');
    await choose(page, 'Select your industry', 'Agency');
    await tap(page, 'Next');
    await expect(button(page, 'Add workspace image')).toBeVisible();
    await tap(page, 'Next', 'Add new account');
    await connectPage(page, 'Facebook', facebook.name);
    await connectPage(page, 'Linkedin', linkedin.name);
    await page.getByRole('button', { name: /^(Back|Close)$/ }).tap();
    await tap(page, 'Save', 'Cabins');
  });

  await test.step('write a post with a photo and a version for each', async () => {
    await tap(page, 'Create post');
    for (const { name } of [facebook, linkedin]) await account(page, name).tap();
    const files = page.waitForEvent('filechooser');
    await tap(page, 'Media', 'Gallery');
    await (await files).setFiles(photo('cabin.png'));
    await expect(optionsOf(page, 1)).toBeVisible();
    await page.getByRole('checkbox', { name: 'Customize' }).tap();
    await editor(page).fill(facebook.text);
    await tab(page, 'Linkedin').tap();
    await expect(editor(page)).toHaveValue('');
    await editor(page).fill(linkedin.text);
  });

  await test.step('preview and schedule it', async () => {
    await tap(page, 'Post Preview');
    for (const { name, text } of [facebook, linkedin]) {
      const preview = page.frameLocator('iframe').getByRole('article').filter({ hasText: text });
      await expect(preview).toContainText(name);
      await expect(preview.locator('.media img')).toBeVisible();
    }
    await tap(page, 'Back', 'Next', 'Schedule');
    await page.getByRole('radio', { name: 'Friday 13 March 2026' }).tap();
    await tap(page, 'Confirm');
    await expect(editor(page)).toHaveValue('');
    await expect(dialog(page)).toBeHidden();
    await tap(page, 'Close');
  });

  await test.step('find it in the month, and leave a note', async () => {
    await tab(page, 'My posts').tap();
    await expectCells(page, 'Friday, 13 March 2026, 2 posts');
    await cell(page, 'Friday, 13 March').tap();
    await tap(page, 'View Posts');
    await dialog(page).getByText(facebook.text).tap();
    await noteField(page).fill('Why wait until Friday?');
    await tap(page, 'Send');
    await expect(noteField(page)).toHaveValue('');
    await expect(page.getByText('Why wait until Friday?')).toBeVisible();
  });

  await test.step('publish it now', async () => {
    await tap(page, 'More actions', 'Post Now', 'Yes');
    await expect(page.getByText('Your post was successfully published.')).toBeVisible();
    await postClosed(page);
    await expect(dialog(page).getByText('Published', { exact: true })).toBeVisible();
    await tap(page, 'Close');
    await expectCells(page, 'Wednesday, 11 March 2026, Today, 1 post', 'Friday, 13 March 2026, 1 post');
  });

  await test.step('find it among the published posts and in the analytics', async () => {
    await page.getByRole('button', { name: 'All types /' }).tap();
    await page.getByRole('menuitemradio', { name: 'Published' }).tap();
    await tap(page, 'Calendar view');
    await page.getByRole('radio', { name: 'List View' }).tap();
    await expect(cards(page)).toHaveText([new RegExp(`Published.*${facebook.text}`)]);

    await tab(page, 'Analytics').tap();
    // The first period ends yesterday.
    await choose(page, 'Last 7 Days', 'This Week');
    await tab(page, 'Post Insights').tap();
    await expect(rows(page, 'insight')).toHaveText([new RegExp(facebook.text)]);
  });
});
