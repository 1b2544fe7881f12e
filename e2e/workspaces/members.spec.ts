import type { Page } from '@playwright/test';

import { showMembers } from '../../service/state/show';
import { cast, expect, seededUser, seededWorkspace, test } from '../support';
import { expectRoute, openRoutes, tapPush } from '../support/bridge';
import { button, drawerButton } from '../support/locators';

const load = 'GET /api/v1/workspaces/:workspaceId/members';
const invite = 'POST /api/v1/workspaces/:workspaceId/members';
const edit = 'PUT /api/v1/workspaces/:workspaceId/members/:userId';
const remove = 'DELETE /api/v1/workspaces/:workspaceId/members/:userId';

const row = (page: Page, name: string) => page.getByRole('button', { name });
const roleChoices = (page: Page) => page.getByRole('radiogroup', { name: 'Select role' }).getByRole('radio');
const card = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

async function openMembers(page: Page) {
  await drawerButton(page).tap();
  await page.getByRole('tab', { name: 'Members' }).tap();
}

async function choose(page: Page, member: string, item: string) {
  await row(page, member).tap();
  await button(page, item).tap();
}

test('the owner invites a member with rights on chosen accounts', async ({ page, service, signIn }) => {
  await signIn();
  await openMembers(page);
  await button(page, '+ Add Member').tap();
  await expect(page.getByRole('heading', { name: 'Add Member' })).toBeVisible();
  await expect(roleChoices(page)).toHaveText(['Admin', 'Editor', 'Client']);
  await expect(button(page, '+ Assign Social Account')).toBeHidden();

  const email = page.getByRole('textbox', { name: 'Email' });
  await email.fill('lena@');
  await page.getByRole('radio', { name: 'Admin' }).tap();
  await page.getByRole('checkbox', { name: 'add or remove social accounts' }).tap();
  await expect(button(page, 'Invite')).toBeDisabled();
  await expect(page.getByText('Please enter a valid email')).toBeVisible();

  await button(page, '+ Assign Social Account').tap();
  const search = page.getByLabel('Select account').first();
  await search.fill('travel');
  await expect(page.getByText('No results found.')).toBeVisible();
  await search.fill('NORTHLIGHT T');
  const offered = page.getByRole('menuitem');
  await expect(offered).toHaveText([/Northlight Travel$/, /Travel GmbH/, /Tromsø/]);
  await offered.first().tap();
  await expect(offered).toHaveCount(2);
  await offered.last().tap();
  await search.fill('northlight.d');
  await offered.tap();
  await page.keyboard.press('Escape');
  await button(page, 'Remove Northlight Tromsø').tap();

  // A client approves the posts of the first one; the other is on Threads.
  await expect(card(page, 'Northlight Travel').getByText('Approval By Client')).toBeVisible();
  await expect(card(page, 'northlight.daily').getByRole('radio')).toHaveText(["Member's API"]);

  await page.getByRole('radio', { name: 'Editor' }).tap();
  await card(page, 'northlight.daily').getByRole('radio', { name: 'Yes' }).tap();
  await page.getByRole('checkbox', { name: '2FA' }).tap();
  await page.getByRole('radio', { name: 'Editor' }).tap();

  const loads = service.requests(load).length;
  await email.fill(cast.editor.email);
  await button(page, 'Invite').tap();
  await expect(page.getByText('This person is already a member.')).toBeVisible();

  // The refusal has had them loaded again: an invitation without an answer would end in the same one.
  await expect.poll(() => service.requests(load).length).toBe(loads + 1);
  await email.fill('lena@example.com ');
  await expect(page.getByText('Please enter a valid email')).toBeHidden();
  await button(page, 'Invite').tap();
  await expect(row(page, 'lena')).toContainText('Editor (Pending)');
  expect(await openRoutes(page)).toEqual(['WorkspaceDrawer']);
  expect(service.requests(load)).toHaveLength(loads + 1);
  expect(service.requests(invite).at(-1)?.body).toEqual({
    member: {
      email: 'lena@example.com',
      role: 'editor',
      require_2fa: true,
      accounts: [
        expect.objectContaining({ name: 'Northlight Travel', post_as_owner: true, approval_needed_by: ['client'] }),
        expect.objectContaining({ post_as_owner: false, approval_needed: true, approval_needed_by: ['admin'] }),
      ],
    },
  });
});

test('an edit counts only when saved, and sends the options of the chosen role', async ({ page, service, signIn }) => {
  await signIn();
  await openMembers(page);
  const first = card(page, 'Northlight Travel');

  await choose(page, cast.editor.name, 'Edit member');
  await first.getByRole('radio', { name: 'No' }).tap();
  await button(page, 'Cancel').tap();

  await choose(page, cast.editor.name, 'Edit member');
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue(cast.editor.email);
  await expect(first.getByRole('radio', { name: 'Yes' })).toBeChecked();
  await page.getByRole('radio', { name: 'Client' }).tap();
  await expect(first.getByText('Post using')).toBeHidden();
  await page.getByRole('checkbox', { name: 'create, edit or delete' }).tap();
  await first.getByRole('radio', { name: "Member's API" }).tap();

  service.next(edit, { status: 422, errors: ['Your plan has no room for another client.'] });
  await button(page, 'Save').tap();
  await expect(page.getByText('Your plan has no room for another client.')).toBeVisible();
  await button(page, 'Save').tap();
  await expect(row(page, cast.editor.name)).toContainText('Client');
  expect(service.requests(edit).at(-1)?.body).toMatchObject({
    member: { add_accounts: false, post_actions: true, require_2fa: false, accounts: { 0: { post_as_owner: false } } },
  });
});

test('an edit undoes nothing that another admin has changed since', async ({ page, service, signIn }) => {
  await signIn();
  await openMembers(page);
  await choose(page, cast.editor.name, 'Edit member');
  await card(page, 'Northlight Travel').getByRole('radio', { name: "Member's API" }).tap();

  const { accounts, members } = seededWorkspace(service.db, 'main');
  const member = members.find(({ user }) => user.email === cast.editor.email)!;
  const [travel, second] = [...member.access.keys()];
  member.access.delete(second!);
  Object.assign(member, { role: 'client', post_actions: true });
  // While nobody can tell, nothing is saved.
  service.next(load, { status: 500, errors: ['The members are away.'] });
  await button(page, 'Save').tap();
  await expect(page.getByText('The members are away.')).toBeVisible();
  expect(service.requests(edit)).toEqual([]);
  await button(page, 'Save').tap();
  await expect(row(page, cast.editor.name)).toContainText('Client');
  expect(member).toMatchObject({ role: 'client', post_actions: true });
  expect(accounts.find(({ id }) => id === travel)?.name).toBe('Northlight Travel');
  expect(member.access.get(travel!)).toMatchObject({ post_as_owner: false });
  expect(member.access.has(second!)).toBe(false);
});

test('an account that comes without its picture and kind can be edited all the same', async ({
  page,
  service,
  signIn,
}) => {
  const answer = showMembers(seededWorkspace(service.db, 'main'));
  for (const { accounts } of answer.members) for (const account of accounts) delete account.details;
  service.always('GET /api/v1/workspaces/:workspaceId/members', { answer });
  await signIn();
  await openMembers(page);
  await choose(page, cast.editor.name, 'Edit member');
  await expect(card(page, 'Northlight Travel')).toBeVisible();
});

test('an admin reminds, copies and removes, but has no say over the owner', async ({
  page,
  context,
  service,
  signIn,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn('admin', { workspace: 'main' });
  await openMembers(page);
  await expect(page.getByText('Owner', { exact: true })).toBeVisible();
  await expect(row(page, cast.demo.name)).toHaveCount(0);

  await choose(page, 'invited', 'Resend invitation');
  await expect(page.getByText('Successfully resent invitation email')).toBeVisible();
  await choose(page, cast.client.name, 'Copy email');
  await expect(page.getByText('Email copied to Clipboard!')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(cast.client.email);

  await choose(page, cast.client.name, 'Remove member');
  await button(page, 'Cancel').tap();
  service.next(remove, { status: 422, errors: ['Posts still wait for this client.'] });
  await choose(page, cast.client.name, 'Remove member');
  await button(page, 'Remove').tap();
  await expect(page.getByText('Posts still wait for this client.')).toBeVisible();
  await choose(page, cast.client.name, 'Remove member');
  await button(page, 'Remove').tap();
  await expect(page.getByRole('tabpanel', { includeHidden: true }).getByText(cast.client.name)).toBeHidden();
  expect(service.requests(remove)).toHaveLength(2);

  await button(page, '+ Add Member').tap();
  await expect(roleChoices(page)).toHaveText(['Editor', 'Client']);
});

test('an editor can only leave, and then chooses another workspace, also after lost reloads', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn('demo', { workspace: 'asEditor' });
  await openMembers(page);
  await row(page, cast.demo.name).tap();
  await expect(page.getByText('+ Add Member')).toBeHidden();
  await expect(button(page, 'Copy email')).toBeDisabled();
  await expect(button(page, 'Edit member')).toBeHidden();

  await button(page, 'Leave workspace').tap();
  service.next('GET /api/v1/users/me', { silent: true }, { status: 500 });
  await button(page, 'Leave').tap();
  await expect.poll(() => openRoutes(page)).toEqual([]);
  await expect(page.getByRole('heading', { name: 'Select Workspace' })).toBeVisible();
  expect(seededWorkspace(service.db, 'asEditor').members.map(member => member.user)).not.toContain(user);
});

test('a failed load keeps the known members, but never those of another workspace', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await expect.poll(() => service.requests(load)[0]?.status).toBe(200);
  const mend = service.always(load, { status: 500, errors: ['The members are away.'] });
  await openMembers(page);
  await expect(row(page, cast.editor.name)).toBeVisible();

  await page.getByLabel(seededWorkspace(service.db, 'asAdmin').name).tap();
  await expect.poll(() => openRoutes(page)).toEqual([]);
  await openMembers(page);
  await expect(page.getByText('The members are away.')).toBeVisible();
  await expect(row(page, cast.editor.name)).toBeHidden();

  mend();
  await button(page, 'Try again').tap();
  await expect(row(page, cast.undecided.name)).toContainText('Editor');
});

test('the form closes when a push message switches the workspace under it', async ({ page, service, signIn }) => {
  await signIn();
  await openMembers(page);
  await choose(page, cast.undecided.name, 'Edit member');
  await expectRoute(page, 'AddMemberScreen');

  const other = seededWorkspace(service.db, 'asAdmin');
  await tapPush(page, { type: 'post_reminder', postId: String(other.posts[0]?.id), workspaceId: String(other.id) });
  await expectRoute(page, 'ReminderPostScreen');
  expect(seededUser(service.db, 'demo').workspace).toBe(other.id);
  await button(page, 'Back').tap();
  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
});
