import type { Page } from '@playwright/test';

import { drawPicture } from '../../service/pictures';
import { addMember, userByEmail } from '../../service/state/users';
import { expect, seededUser, seededWorkspace, test, workspaceNames } from '../support';
import { openSignInScreen } from '../support/auth';
import { expectRoute, openRoutes } from '../support/bridge';
import { banner, button, field, heading, homeTab, link } from '../support/locators';
import { comeBack, stopTime } from '../support/time';
import { choose, followReminder, makeDefault, openDrawer, workspaceTile } from '../support/workspaces';

const list = 'GET /api/v1/workspaces';
const create = 'POST /api/v1/workspaces';
const saveAnswers = 'PUT /api/v1/users/:id';

async function createBakery(page: Page) {
  await field(page, 'Workspace name').fill('Bakery');
  await choose(page, 'Select your industry', 'Agency');
  await button(page, 'Next').tap();
  await button(page, 'Next').tap();
}

test('a new user gets from the sign-up to a first workspace with a picture and an account', async ({
  page,
  service,
}) => {
  await openSignInScreen(page);
  await link(page, 'Sign up').tap();
  await field(page, 'Name').focus();
  for (const text of ['Ada', 'ada@example.com', 'pass.word(1', 'pass.word(1']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await expectRoute(page, 'EmailConfirmationScreen');
  const user = userByEmail(service.db, 'ada@example.com')!;
  await page.getByRole('textbox').fill(user.confirmationCode!);
  await page.getByRole('button', { name: /^(Confirm|Verify) account/i }).tap();

  await choose(page, 'Which type of Kavori user', 'Marketing Agency');
  await choose(page, 'Which type of Kavori user', 'Small Business Owner');
  await choose(page, 'How did you find out', 'Google');
  await button(page, 'Continue').tap();
  await expect(page.getByText('You need to answer all the questions')).toBeVisible();
  expect(service.requests(saveAnswers)).toEqual([]);
  await choose(page, 'How do you expect', 'Other');
  service.next(saveAnswers, { status: 500, errors: ['Not now'] });
  await button(page, 'Continue').tap();
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'Continue').tap();

  await field(page, 'Workspace name').fill('Blue Door Bakery');
  expect(user.persona).toEqual({ role: 'Small Business Owner', source: 'Google', goal: 'Other' });
  await choose(page, 'Select your industry', 'Food & Beverage');
  await button(page, 'Next').tap();

  const buffer = drawPicture('emblem', 'bakery', 64, 64);
  await button(page, 'Add workspace image').tap();
  const dialog = page.waitForEvent('filechooser');
  await button(page, 'Gallery').tap();
  await (await dialog).setFiles({ name: 'logo.png', mimeType: 'image/png', buffer });
  await expect(button(page, 'Change picture')).toBeVisible();
  service.next(create, { status: 422, errors: ['Try once more'] }, { lost: true });
  await button(page, 'Next').tap();
  await expect(page.getByText('Try once more')).toBeVisible();
  await button(page, 'Next').tap();

  await button(page, 'Add new account').tap();
  expect(service.requests(create)).toHaveLength(2);
  expect(service.requests(create).at(-1)?.body).toMatchObject({
    name: 'Blue Door Bakery',
    industry: 'Food & Beverage',
    picture: { bytes: buffer },
  });
  await button(page, 'Telegram').tap();
  await field(page, 'Telegram Group or Channel').fill('t.me/blue_door');
  await page.getByRole('switch').tap();
  await button(page, 'Confirm').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('img', { name: 'blue_door, Telegram' })).toBeVisible();
  await comeBack(page);

  service.next(list, { status: 500, errors: ['No list today'] });
  await button(page, 'Save').tap();
  await expect(page.getByText('No list today')).toBeVisible();
  await button(page, 'Save').tap();
  await expect(heading(page, 'Select Workspace')).toBeVisible();
  await expect(page.getByText(/not part of your previous workspace/)).toHaveCount(0);
  await button(page, 'Blue Door Bakery').tap();
  await openDrawer(page);
  await expect(workspaceTile(page, 'Blue Door Bakery')).toBeChecked();
  await expect(workspaceTile(page, 'Blue Door Bakery').locator('img')).toHaveJSProperty('naturalWidth', 64);
});

test('answers and industry are sent in the language of the interface', async ({ page, service, signIn }) => {
  const user = await signIn('newcomer', { language: 'de_DE' });
  await choose(page, 'Was beschreibt dich', 'Inhaber eines Kleinunternehmens');
  await choose(page, 'Wie hast du', 'Jemand hat es mir empfohlen');
  await choose(page, 'Wobei soll', 'Ich möchte mehr Follower gewinnen.');
  await button(page, 'Fortfahren').tap();
  await expectRoute(page, 'CreateWorkspaceScreen');
  expect(user.persona).toMatchObject({ source: 'Jemand hat es mir empfohlen' });

  // A user who has answered the questions starts at the creation, with no way back to them.
  await page.reload();
  await field(page, 'Name des Arbeitsbereichs').fill('Bäckerei');
  await expect(page.getByLabel('Zurück')).toHaveCount(0);
  await choose(page, 'Wähle deine Branche', 'Agentur');
  await button(page, 'Weiter').tap();
  await button(page, 'Weiter').tap();
  await expect.poll(() => service.requests(create)).toMatchObject([{ status: 200, body: { industry: 'Agentur' } }]);
});

test('skipping sends nothing and keeps the answers; the first step needs a name and an industry', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  await choose(page, 'How did you find out', 'Google');
  await button(page, 'Skip').tap();

  const name = field(page, 'Workspace name');
  await name.fill('   ');
  await expect(page.getByText('This field is required')).toBeVisible();
  await button(page, 'Next').tap();
  await expect(page.getByText('Please enter workspace name')).toBeVisible();
  await name.fill('x'.repeat(59));
  await name.pressSequentially('yz');
  await expect(page.getByText('60/60')).toBeVisible();
  await button(page, 'Next').tap();
  await expect(page.getByText('Please select your industry')).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('button', { name: /find out.*: Google/ })).toBeVisible();
  expect(service.requests(saveAnswers)).toEqual([]);
  await button(page, 'Settings').tap();
  await expect.poll(() => openRoutes(page)).toEqual(['SettingsNavigation']);
});

test('a refused name can be mended: the message stays, and the way back keeps all that was entered', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  await button(page, 'Skip').tap();
  service.next(create, { status: 422, errors: ['This name is taken.'] });
  await createBakery(page);
  const message = page.getByRole('alert').filter({ hasText: 'This name is taken.' });
  await expect(message).toBeVisible();
  await button(page, 'Back').last().tap();
  await expect(message).toBeVisible();
  await expect(field(page, 'Workspace name')).toHaveValue('Bakery');
  await expect(page.getByRole('button', { name: 'Select your industry' })).toContainText('Agency');

  await field(page, 'Workspace name').fill('Blue Bakery');
  for (const goBack of [() => page.goBack(), () => button(page, 'Back').first().tap()]) {
    await button(page, 'Next').tap();
    await goBack();
    await expect(field(page, 'Workspace name')).toHaveValue('Blue Bakery');
  }

  // A user who doesn't wait for the answer may leave, and still hears of the refusal.
  const refuse = service.hold(create, { status: 422, errors: ['Too many.'] });
  await button(page, 'Next').tap();
  await button(page, 'Next').tap();
  await expect(button(page, 'Back').last()).toBeDisabled();
  await button(page, 'Back').first().tap();
  await expectRoute(page, 'OnboardingQuestionnaireScreen');
  refuse();
  await expect(banner(page, 'Too many.')).toBeVisible();
  await button(page, 'Skip').tap();
  await createBakery(page);
  await expect(button(page, 'Add new account')).toBeEnabled();
  await expect(message).toBeHidden();

  // A user who leaves now isn't asked to make a workspace again, not even without a connection.
  service.always(list, { lost: true });
  await button(page, 'Back').first().tap();
  await expect(heading(page, 'Select Workspace')).toBeVisible();
});

test('who leaves while the first workspace is being made is not asked to make it again', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('newcomer');
  await button(page, 'Skip').tap();
  const answer = service.hold(create);
  await createBakery(page);
  await comeBack(page);
  await expect(button(page, 'Back').last()).toBeDisabled();
  await button(page, 'Back').first().tap();
  await expectRoute(page, 'OnboardingQuestionnaireScreen');
  answer();
  await button(page, 'Bakery').tap();
  await expect(homeTab(page)).toBeVisible();
});

test('a double press goes one step, and saving makes up for a lost switch', async ({ page, service, signIn }) => {
  await page.clock.install();
  const user = await signIn('undecided');
  await button(page, 'Create Workspace').tap();
  await field(page, 'Workspace name').fill('Bakery');
  await choose(page, 'Select your industry', 'Agency');
  await expect(page.getByRole('menuitemradio')).toHaveCount(0);

  await stopTime(page);
  await button(page, 'Next').dblclick();
  await page.keyboard.press('Enter');
  await expect(button(page, 'Add workspace image')).toBeVisible();
  await page.clock.runFor(500);
  expect(service.requests(create)).toEqual([]);

  service.next(makeDefault, { status: 500, errors: ['Could not switch'] });
  await button(page, 'Next').click();
  await expect(page.getByText('Could not switch')).toBeVisible();
  const loads = service.requests(list).length;
  await button(page, 'Save').click({ force: true });
  await page.clock.resume();
  await button(page, 'Save').click({ trial: true });
  expect(service.requests(list)).toHaveLength(loads);

  await button(page, 'Save').click();
  await expect(button(page, 'Bakery')).toBeVisible();
  expect(user.workspace).toBe(service.db.workspaces.at(-1)?.id);
});

test('who accepts an invitation in the browser finds the workspace on coming back', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn('newcomer');
  await button(page, 'Skip').tap();
  await expectRoute(page, 'CreateWorkspaceScreen');
  const cafe = seededWorkspace(service.db, 'asAdmin');
  addMember(cafe, user, 'editor');
  user.workspace = cafe.id;
  await comeBack(page);
  await expect(homeTab(page)).toBeVisible();
});

test('an empty list shows the onboarding, whatever the profile names', async ({ page, service, signIn }) => {
  seededUser(service.db, 'demo').persona = null;
  service.always(list, { answer: [] });
  await signIn();
  await button(page, 'Skip').tap();
  await expect(heading(page, 'Create Workspace')).toBeVisible();
  expect(service.requests(list).length).toBeLessThanOrEqual(2);
});

test('a further workspace is current at once, with the rights of its owner; only what failed is sent again', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('client');
  await openDrawer(page);
  await button(page, 'Add workspace').tap();
  const refuse = service.hold(makeDefault, { status: 500, errors: ['Could not switch'] });
  await createBakery(page);
  await expect(button(page, 'Add new account')).toBeDisabled();
  await expect(page.getByRole('img', { name: /northlight/i })).toHaveCount(0);
  refuse();
  await expect(page.getByText('Could not switch')).toBeVisible();
  await expect(button(page, 'Add new account')).toBeDisabled();

  service.next(makeDefault, { status: 500, errors: ['Still not'] });
  await button(page, 'Save').tap();
  await expect(page.getByText('Still not')).toHaveCount(2);
  await button(page, 'Try again').tap();
  await expect(button(page, 'Add new account')).toBeEnabled();
  expect([service.requests(create).length, service.requests(makeDefault).length]).toEqual([1, 3]);

  await button(page, 'Save').tap();
  await expect.poll(() => openRoutes(page)).toEqual([]);
  await homeTab(page).tap();
  await openDrawer(page);
  await expect(workspaceTile(page, 'Bakery')).toBeChecked();
  await expect(button(page, '+ Add Account')).toBeVisible();
});

test('accounts are added to the new workspace also after a tapped reminder of another one', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openDrawer(page);
  await button(page, 'Add workspace').tap();
  await createBakery(page);
  await expect(button(page, 'Add new account')).toBeEnabled();
  await followReminder(page, service);
  await button(page, 'Back').tap();
  await button(page, 'Add new account').tap();
  await expectRoute(page, 'SelectAccountProviderScreen');
  expect(service.requests(makeDefault).at(-1)?.body).toEqual({ workspace_id: service.db.workspaces.at(-1)?.id });
});

test('the chooser stays through a creation, a refusal and a lost profile, and then lets the user in', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('undecided');
  await expect(page.getByText(/not part of your previous workspace/)).toBeVisible();
  await button(page, 'Create Workspace').tap();
  await createBakery(page);
  await button(page, 'Save').tap();
  await expect(button(page, 'Bakery')).toBeVisible();

  const cafe = button(page, workspaceNames.asAdmin);
  service.next(makeDefault, { status: 500, errors: ['Could not switch'] });
  service.next('GET /api/v1/users/me', { status: 500, errors: ['No profile'] });
  for (const failure of ['Could not switch', 'No profile']) {
    await cafe.tap();
    await expect(page.getByText(failure)).toBeVisible();
    await expect(cafe).toHaveAttribute('aria-busy', 'false');
  }
  await cafe.tap();
  await openDrawer(page);
  await expect(workspaceTile(page, workspaceNames.asAdmin)).toBeChecked();
  await expect(button(page, 'cafe.zoe, Instagram')).toBeVisible();
  expect(seededUser(service.db, 'undecided').workspace).toBe(seededWorkspace(service.db, 'asAdmin').id);
});
