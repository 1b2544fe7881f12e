import { showAccount } from '../../service/state/show';
import { expect, seededWorkspace, test } from '../support';
import { dispatch, openRoute } from '../support/bridge';
import { button, tab } from '../support/locators';
import { openDrawer } from '../support/workspaces';

test('accounts without a name or a known network, and an unknown role, take no screen down', async ({
  page,
  service,
  signIn,
}) => {
  const { accounts, members } = seededWorkspace(service.db, 'main');
  const [nameless, homeless, newfangled] = accounts;
  Object.assign(nameless!, { name: null });
  Object.assign(homeless!, { name: 'Homeless', provider: null, type: null });
  Object.assign(newfangled!, { name: 'Newfangled', provider: 'hologram', type: 'hologram' });
  const editor = members.find(({ role }) => role === 'editor')!;
  Object.assign(editor, { role: 'curator' });
  const shared = accounts.find(({ id }) => editor.access.has(id))!;

  await signIn();
  await openDrawer(page);
  for (const name of ['Homeless', 'Newfangled, Hologram']) {
    await button(page, name).tap();
    await expect(page.getByRole('dialog').getByRole('button', { name: /delete/i })).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }

  await tab(page, 'Members').tap();
  await expect(page.getByRole('button', { name: editor.user.name })).toBeVisible();
  await page.getByRole('button', { name: /add member/i }).tap();
  await page.getByRole('radio', { name: 'Editor' }).tap();
  await button(page, '+ Assign Social Account').tap();
  await page.getByRole('searchbox').fill('home');
  await page.getByRole('menuitem', { name: 'Homeless' }).tap();
  await expect(page.getByRole('group', { name: 'Homeless' })).toBeVisible();

  await dispatch(page, 'SET_CHOSEN_ACCOUNT', { account: showAccount(shared, members[0]!) });
  await openRoute(page, 'SocialAccountSettingsNavigation');
  await button(page, 'Members').tap();
  await expect(page.getByRole('group', { name: editor.user.name })).toBeVisible();
});
