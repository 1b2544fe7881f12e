import { expect, seededWorkspace, test } from '../support';
import { account, accounts, choose, customize, editor, onPage, openComposer, turnTo } from '../support/composer';
import { banner, button } from '../support/locators';

const { facebook, twitter, linkedin, bluesky, google } = accounts;

test('accounts are chosen by tap, group and search, and those that cannot post say why', async ({
  page,
  service,
  signIn,
}) => {
  seededWorkspace(service.db, 'main').accounts[0]!.picture = null;
  await signIn();
  await openComposer(page, 'Northlight Support');
  await expect(banner(page, 'Reauthentication required')).toBeVisible();
  await expect(account(page, facebook)).toContainText('NT');

  await button(page, 'Accounts').click();
  const group = page.getByRole('checkbox', { name: 'Main channels' });
  await group.click();
  await expect(group).toBeChecked();
  await page.getByRole('searchbox').fill('GmbH');
  await expect(account(page, facebook)).toBeHidden();
  await account(page, linkedin).click();
  await expect(group).not.toBeChecked();
  await button(page, 'Back').click();
  await expect(page.getByRole('tab')).toHaveCount(3);
  // The tick has the initials' place.
  await expect(account(page, facebook)).not.toContainText('NT');
  await button(page, 'Accounts: 3').click();
  await expect(page.getByRole('searchbox')).toHaveValue('');
});

test('the row shows an account that was chosen in the list, however far away it stands', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page);
  await button(page, 'Accounts').click();
  await page.getByRole('searchbox').fill('Maya on');
  await account(page, accounts.plainX).and(onPage(page)).click();
  await button(page, 'Back').click();
  await expect(account(page, accounts.plainX)).toBeInViewport({ ratio: 1 });
});

test('accounts that could not be loaded are asked for again from their place', async ({ page, service, signIn }) => {
  const recover = service.always('GET /api/v1/accounts', { status: 500 });
  await signIn();
  await openComposer(page);
  recover();
  await button(page, 'Try again').and(onPage(page)).click();
  await expect(account(page, facebook)).toBeVisible();
});

test('a message shows on the page of its network and goes with its cause', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page, linkedin, bluesky);
  await editor(page).fill('a'.repeat(301));
  const warning = page.getByText('Bluesky: Text will be truncated').and(onPage(page));
  await expect(warning).toBeVisible();

  await customize(page);
  await expect(page.getByRole('tab', { name: 'Bluesky, The post has a warning' })).toBeVisible();
  await expect(warning).toBeHidden();
  await page.mouse.move(200, 600);
  await page.mouse.wheel(390, 0);
  await expect(page.getByRole('tab', { name: /^Bluesky/ })).toHaveAttribute('aria-selected', 'true');
  await expect(warning).toBeVisible();
  await editor(page).fill('a'.repeat(300));
  await expect(warning).toBeHidden();
});

test('the logo of a page comes into sight when a swipe turns to it', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page);
  await button(page, 'Accounts').click();
  await page.getByRole('checkbox', { name: 'Select All' }).click();
  await button(page, 'Back').click();
  await customize(page);
  await turnTo(page, 'Google');
  const next = page.getByRole('tab', { name: /^Youtube/ });
  await page.mouse.move(200, 600);
  await page.mouse.wheel(390, 0);
  await expect(next).toHaveAttribute('aria-selected', 'true');
  await expect(next).toBeInViewport({ ratio: 1 });
});

test('a swipe from far down a long page leads to the text of a short one, and to nothing under it', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openComposer(page, google, linkedin);
  await editor(page).fill('Short');
  await customize(page);
  await page.getByRole('tab', { name: 'Event' }).click();
  await page.setViewportSize({ width: 390, height: 480 });
  const logo = page.getByRole('tab', { name: 'Linkedin' });
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, 5000);
  await expect(logo).not.toBeInViewport();
  await page.mouse.wheel(390, 0);
  await expect(logo).toHaveAttribute('aria-selected', 'true');
  await expect(editor(page)).toBeInViewport({ ratio: 1 });
  const scrollsOn = (field: Element) => {
    let view = field.parentElement!;
    while (getComputedStyle(view).overflowY !== 'auto') view = view.parentElement!;
    return view.scrollHeight > view.clientHeight;
  };
  expect(await editor(page).evaluate(scrollsOn)).toBe(false);
});

test('suggestions come into sight in the room that a keyboard leaves', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page, facebook, linkedin);
  await customize(page);
  await page.setViewportSize({ width: 390, height: 500 });
  await editor(page).pressSequentially('With @nordic');
  await expect(page.getByRole('button', { name: /^Nordic Rail/ })).toBeInViewport({ ratio: 0.9 });
  await expect(editor(page)).toBeInViewport({ ratio: 0.9 });
});

test('a premium X post grows into a long post and back', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page, twitter);
  await editor(page).fill('a'.repeat(281));
  await expect(page.getByLabel(/281.*25000/)).toBeVisible();
  await editor(page).fill('a'.repeat(280));
  await expect(page.getByLabel(/280.*280/)).toBeVisible();
});

test('the toolbar follows its width, and refuses what cannot apply', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page);
  await expect(button(page, 'Signatures')).toBeVisible();
  await page.setViewportSize({ width: 320, height: 700 });
  await expect(button(page, 'Signatures')).toBeHidden();
  await button(page, 'Add').click();
  await button(page, 'Signatures').click();
  await expect(banner(page, 'No account selected')).toBeVisible();

  await choose(page, accounts.mastodon);
  await button(page, 'Add').click();
  await expect(button(page, 'Thread maker')).toBeVisible();
});

test('a completion goes to the page that asked for it', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, linkedin, bluesky);
  await editor(page).fill('Fjords');
  await customize(page);
  const answer = service.hold('PUT /api/v1/ai/text', { answer: { text: ' are deep.' } });
  await button(page, 'AI Assist').click();
  await page.getByRole('button', { name: /^Complete/ }).click();
  await turnTo(page, 'Bluesky');
  answer();
  await expect(editor(page)).toBeEditable();
  await expect(editor(page)).toHaveValue('Fjords');
  await turnTo(page, 'Linkedin');
  await expect(editor(page)).toHaveValue('Fjords are deep.');
});
