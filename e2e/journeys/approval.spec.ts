import type { Page } from '@playwright/test';

import { chooseRow, dialog, postClosed, workspaceOf } from '../post-details/support';
import { cards, cell, now } from '../posts/support';
import { expect, seededUser, test } from '../support';
import { accounts, editor, openComposer, send } from '../support/composer';
import { banner, button } from '../support/locators';

test.use({ now });

const decisions = (page: Page) => page.getByRole('button', { name: /^(Decline|Approve)$/ });
const shown = (page: Page, text: string) => page.getByRole('main').getByText(text, { exact: true });

async function followNotification(page: Page, text: string) {
  await page.getByRole('button', { name: /^Notifications/ }).tap();
  await page
    .getByTestId(/^notification /)
    .filter({ hasText: text })
    .first()
    .tap();
}

/** That notification leads to the month, which then shows only what waits. */
async function openWaitingPost(page: Page) {
  await followNotification(page, 'A post waits for your approval');
  await cell(page, 'Friday, 13 March 2026, 1 post').tap();
  await button(page, 'View Post').tap();
  await cards(page).tap();
  await expect(decisions(page)).toHaveText(['Decline', 'Approve']);
}

test("an editor's post is declined, resubmitted and approved, and each hears of their turn", async ({
  page,
  service,
  signIn,
}) => {
  // Six starts of the app.
  test.slow();
  const visit = (who: 'admin' | 'editor' | 'client') => signIn(who, { workspace: 'main' });
  const author = seededUser(service.db, 'editor');
  const admin = seededUser(service.db, 'admin');
  const workspace = workspaceOf(service);
  workspace.posts = [];
  for (const rights of workspace.members.find(({ user }) => user === author)!.access.values())
    rights.approval_needed_by = ['admin', 'client'];

  await test.step('the editor schedules it', async () => {
    await visit('editor');
    await openComposer(page, accounts.facebook);
    await editor(page).fill('A long day on the fjord');
    await send(page, 'Schedule');
    await dialog(page).getByText('13', { exact: true }).tap();
    await button(page, 'Confirm').tap();
    await expect(page.getByText('Your Post was successfully scheduled.')).toBeVisible();
  });

  await test.step('the admin declines, and a refusal does not cost the reason', async () => {
    await visit('admin');
    await openWaitingPost(page);
    await button(page, 'Decline').tap();
    const reason = dialog(page).getByRole('textbox');
    const decline = dialog(page).getByRole('button', { name: 'Decline' });
    await expect(decline).toBeDisabled();
    await reason.pressSequentially(`Shorter, @${author.name.slice(0, 3)}`);
    await button(page, author.name).tap();
    service.next('PUT /api/v1/posts/:id/decline', { status: 500, errors: ['Not now'] });
    await decline.tap();
    await expect(banner(page, 'Not now')).toBeVisible();
    await expect(dialog(page)).toHaveCount(0);

    await button(page, 'Decline').tap();
    await expect(reason).toHaveValue(`Shorter, ${author.name} `);
    await decline.tap();
    await expect(shown(page, `${admin.name} declined this post`)).toBeVisible();
    await expect(shown(page, 'Declined')).toBeVisible();
    await expect(decisions(page)).toHaveText(['Approve']);
    expect(workspace.posts).toMatchObject([{ notes: [{ text: `Shorter, @mention[${author.name}](${author.id}) ` }] }]);
  });

  await test.step('the editor reads why, and resubmits', async () => {
    await visit('editor');
    await followNotification(page, `${admin.name} mentioned you`);
    await expect(shown(page, `${admin.name} declined this post`)).toBeVisible();
    await expect(decisions(page)).toHaveCount(0);
    admin.notifications = [];
    await chooseRow(page, 'Resubmit');
    await expect(banner(page, 'Post resubmitted successfully!')).toBeVisible();
    await postClosed(page);
  });

  for (const [who, badge] of [
    ['admin', 'Pending'],
    ['client', 'Approved'],
  ] as const) {
    await test.step(`the ${who} approves`, async () => {
      const { name } = await visit(who);
      await openWaitingPost(page);
      await button(page, 'Approve').tap();
      await expect(page.getByText(`${name} approved this post`)).toBeVisible();
      await expect(shown(page, badge)).toBeVisible();
      await expect(decisions(page)).toHaveCount(0);
      await expect(button(page, 'More actions')).toHaveCount(who === 'admin' ? 1 : 0);
    });
  }

  await test.step('the editor finds it approved, with its whole story', async () => {
    await visit('editor');
    await followNotification(page, 'Post approved');
    await expect(shown(page, 'View all 3 notes')).toBeVisible();
    await expect(shown(page, 'Approved')).toBeVisible();
    expect(workspace.posts).toMatchObject([{ state: 'scheduled_approved', text: 'A long day on the fjord' }]);
  });
});
