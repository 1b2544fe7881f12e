import type { Page } from '@playwright/test';

import { cast, expect, seededUser, test } from '../support';
import { currentCode, enterCredentials } from '../support/auth';
import { expectRoute, openRoute, openRoutes } from '../support/bridge';
import { editor } from '../support/composer';
import { banner, button, field, heading, homeTab } from '../support/locators';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());
const card = (page: Page, name: string) => page.getByRole('button', { name });

async function openSignedOut(page: Page, ...cards: string[]) {
  await page.goto('/');
  await button(page, 'Free Tools').tap();
  for (const name of cards) await card(page, name).tap();
}

test('the converter shows three styles, and copies each as it is shown', async ({ page }) => {
  await openSignedOut(page, 'Text Tools', 'Bold & Italic');
  await page.getByRole('textbox').fill('Aé1 ß\nĐ');
  for (const [name, text] of Object.entries({
    Bold: '\u{1D5D4}\u{1D5F2}\u0301\u{1D7ED} ß\n\u{1D5D7}',
    Italic: '\u{1D608}\u{1D626}\u0301\u{1D7E3} ß\n\u{1D60B}',
    'Bold Italic': '\u{1D63C}\u{1D65A}\u0301\u{1D7E3} ß\n\u{1D63F}',
  })) {
    const section = page.getByRole('group', { name, exact: true });
    await expect(section).toContainText(text);
    await section.getByRole('button').tap();
    await expect.poll(() => clipboard(page)).toBe(text);
  }
});

test('the counter weighs a text, which outlasts a sign-in with a second factor and opens the composer once', async ({
  page,
  service,
}) => {
  const text = '日本 👨‍👩‍👧 https://example.com/a';
  await openSignedOut(page, 'Text Tools', 'Character Counter');
  await page.getByRole('textbox').fill(text);
  for (const name of ['Bluesky', 'Facebook', 'Facebook']) await page.getByRole('checkbox', { name }).tap();
  await expect(page.getByText(/^\d+ \/ \d+$/)).toHaveText(['31 / 280', '26 / 300', '33 / 10000']);
  await button(page, 'Copy text').tap();
  await expect.poll(() => clipboard(page)).toBe(text);

  await button(page, 'Post to your socials').tap();
  await enterCredentials(page, cast.twoFactor.email);
  await expectRoute(page, 'TwoFAScreen');
  await page.getByRole('textbox').fill(currentCode(service, seededUser(service.db, 'twoFactor').twoFactor?.secret));
  await page.getByRole('button', { name: /^(Verify|Confirm|Sign in)/ }).tap();
  await expect(editor(page)).toHaveValue(text);

  await page.goBack();
  await button(page, 'Discard').tap();
  await expect.poll(() => openRoutes(page)).toEqual([]);
  await button(page, 'Create post').tap();
  await expect(editor(page)).toHaveValue('');
});

test('signed in, the counter fills the composer itself', async ({ page, signIn }) => {
  await signIn();
  await homeTab(page).waitFor();
  await openRoute(page, 'CharacterCounterToolScreen');
  await page.getByRole('textbox').fill('Counted');
  await button(page, 'Post to your socials').tap();
  await expect(editor(page)).toHaveValue('Counted');
});

test('above an open composer, the counter asks before its text replaces the post', async ({ page, signIn }) => {
  await signIn();
  await homeTab(page).waitFor();
  await button(page, 'Create post').tap();
  await editor(page).fill('Half a post');
  await openRoute(page, 'CharacterCounterToolScreen');
  await field(page, 'Enter your text here').fill('Counted');
  await button(page, 'Post to your socials').tap();
  await button(page, 'Cancel').tap();
  await expectRoute(page, 'CharacterCounterToolScreen');

  await button(page, 'Post to your socials').tap();
  await button(page, 'Discard').tap();
  await expect(editor(page)).toHaveValue('Counted');
  expect((await openRoutes(page)).filter(name => name === 'NewPostNavigation')).toHaveLength(1);
});

test('whoever may not post is told so in place of getting a composer', async ({ page }) => {
  await openSignedOut(page, 'Text Tools', 'Character Counter');
  await page.getByRole('textbox').fill('Counted');
  await button(page, 'Post to your socials').tap();
  await enterCredentials(page, cast.client.email);
  await expect(page.getByText('You can’t create posts in this workspace.')).toBeVisible();
  expect(await openRoutes(page)).toEqual([]);

  await openRoute(page, 'CharacterCounterToolScreen');
  await button(page, 'Copy text').waitFor();
  await expect(button(page, 'Post to your socials')).toBeHidden();
});

test('an AI tool writes from what was typed, and keeps its form for another try', async ({ page, service }) => {
  await openSignedOut(page, 'AI Tools');
  service.next('GET /tools/ai_configs', { status: 503, errors: ['Not now.'] });
  await card(page, 'Caption Generator').tap();
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(button(page, 'Generate')).toBeHidden();
  await button(page, 'Try again').tap();
  await expect(heading(page, 'Caption Generator')).toBeVisible();

  await button(page, 'Write for me').tap();
  await expect(banner(page, 'Please tell us what to write about.')).toBeVisible();
  await field(page, 'What is in the picture?').fill('A fjord');
  await button(page, 'Write for me').tap();
  await expectRoute(page, 'ParagraphResultsScreen');
  await button(page, 'Copy').nth(1).tap();
  await expect
    .poll(() => clipboard(page))
    .toBe(
      await page
        .getByText(/^A fjord\./)
        .nth(1)
        .textContent(),
    );
  await button(page, 'Back').tap();
  await expect(field(page, 'What is in the picture?')).toHaveValue('A fjord');
});

test('an AI form is the service’s: it shows what is configured, and sends what was touched', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('demo', { language: 'de_DE' });
  await page.getByRole('tab', { name: 'Start' }).waitFor();
  const title_generator = {
    topic: { value: 'Topic', description: '' },
    mood: { value: 'Mood', description: ['Calm', 'Loud'] },
    size: { value: 'Size', description: ['S', 'L'] },
    rhyme: { value: 'Rhyme', description: true },
    shout: { value: 'Shout', description: true },
    slider: { value: 'Slider', description: 5 },
    broken: null,
    cta: 'Go',
  };
  service.next('GET /tools/ai_configs', { answer: { title_generator } });
  await openRoute(page, 'AIOptionsScreen', { type: 'title_generator', title: 'tools.title_generator' });

  await field(page, 'Topic').fill('Bread');
  await button(page, 'Mood: Alle').tap();
  await page.getByRole('menuitemradio', { name: 'Loud' }).tap();
  await page.getByRole('checkbox', { name: 'Rhyme' }).tap();
  await page.getByRole('checkbox', { name: 'Rhyme' }).tap();
  await expect(page.getByText('Slider')).toBeHidden();
  await button(page, 'Go').tap();
  await expectRoute(page, 'TitleResultsScreen');
  await expect(page.getByText('Bread: der Einstieg')).toBeVisible();
  expect(service.requests('PUT /tools/ai')[0]?.body).toEqual({
    title_generator: { topic: 'Bread', mood: 'Loud', rhyme: false },
  });
  expect(service.requests('GET /tools/ai_configs')[0]?.headers.language).toBe('de_DE');
});
