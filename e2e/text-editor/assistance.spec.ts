import { expect, test } from '../support';
import { banner, button } from '../support/locators';
import { accounts, colours, compose, select, selection, storedText, suggestions } from './editor';

const writer = 'PUT /api/v1/ai/text';
const hashtags = 'GET /api/v1/hashtags';

test.describe('with a mouse', () => {
  test.use({ isMobile: false, hasTouch: false });

  test('bold, italic and rephrase keep the selection and the mentions', async ({ page, service, signIn }) => {
    await signIn();
    const editor = await compose(page, accounts.facebook);
    await page.keyboard.type('Hello @Jane D');
    await suggestions(page).getByRole('button', { name: 'Jane Doe' }).click();
    await page.keyboard.type('#sun go');
    await expect(button(page, 'Bold')).toBeHidden();

    await page.keyboard.press('ControlOrMeta+a');
    await button(page, 'Bold').click();
    await expect(editor).toHaveValue('𝗛𝗲𝗹𝗹𝗼 Jane Doe #sun 𝗴𝗼');
    await button(page, 'Italic').click();
    await expect(editor).toHaveValue('𝙃𝙚𝙡𝙡𝙤 Jane Doe #sun 𝙜𝙤');
    expect(await selection(editor)).toEqual([0, 29]);
    await page.keyboard.press('ControlOrMeta+z');
    await page.keyboard.press('ControlOrMeta+z');
    await expect(editor).toHaveValue('Hello Jane Doe #sun go');

    service.next(writer, { answer: { text: 'Hey' } }, { answer: { text: 'Good day' } });
    await select(editor, 0, 5);
    await button(page, 'Rephrase').click();
    const sheet = page.getByRole('dialog', { name: 'AI Assist' });
    await expect(sheet.getByText('Hey')).toBeVisible();
    await button(page, 'Generate Content').click();
    await expect(sheet.getByText('Good day')).toBeVisible();
    expect(service.requests(writer).map(({ body }) => body)).toEqual([
      { providers: ['facebook'], prompt: 'Hello', mode: 'partial_rephrase' },
      { providers: ['facebook'], prompt: 'Rephrase the following text: \n\nHello', mode: null },
    ]);
    await button(page, 'Add to post').click();
    await expect(sheet).toBeHidden();
    await expect(editor).toBeFocused();
    await page.keyboard.type('!');
    expect(await storedText(page, service)).toMatch(/^Good day! @mention\[Jane Doe]\(\d+\) #sun go$/);
  });

  test('a shortcode stays one in bold text, and for the account that is chosen later', async ({ page, signIn }) => {
    await signIn();
    const editor = await compose(page);
    await page.keyboard.type('Use {{pro');
    await suggestions(page).getByRole('button', { name: 'promo' }).click();
    await page.keyboard.type('now');
    await page.keyboard.press('ControlOrMeta+a');
    await button(page, 'Bold').click();
    await expect(editor).toHaveValue('𝗨𝘀𝗲 {{promo}} 𝗻𝗼𝘄');
    await page.getByRole('checkbox', { name: accounts.facebook }).click();
    await expect.poll(() => colours(page)).toEqual(['shortcode {{promo}}']);
  });
});

test('the keyboard reaches bold, italic and rephrase from a selection', async ({ page, signIn }) => {
  await signIn();
  const editor = await compose(page, accounts.facebook);
  await page.keyboard.type('Hello you');
  await select(editor, 0, 5);
  await expect(button(page, 'Bold')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Bold')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(editor).toHaveValue('𝗛𝗲𝗹𝗹𝗼 you');
  await expect(editor).toBeFocused();
  await page.keyboard.press('ControlOrMeta+z');
  await expect(editor).toHaveValue('Hello you');

  await select(editor, 0, 5);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Escape');
  await expect(editor).toBeFocused();
  for (const name of ['Bold', 'Italic', 'Rephrase']) {
    await page.keyboard.press('Tab');
    await expect(button(page, name)).toBeFocused();
  }
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'AI Assist' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(editor).toHaveValue('Hello you');
  await page.keyboard.press('Tab');
  await expect(button(page, 'Bold')).toBeHidden();
});

test('the AI writes, is browsed, fails and completes, and its texts are marked', async ({ page, service, signIn }) => {
  await signIn();
  const editor = await compose(page, accounts.facebook);
  await button(page, 'AI Assist').click();
  const sheet = page.getByRole('dialog', { name: 'AI Assist' });
  for (const name of ['Previous text', 'Next text', 'Add to post']) await expect(button(page, name)).toBeDisabled();

  service.next(
    writer,
    { answer: { text: 'Ice (cold) $1.' } },
    { answer: { text: 'Two' } },
    { status: 500, errors: ['No credits'] },
  );
  await sheet.getByRole('textbox').fill('A tagline');
  await page.keyboard.type('\nShort');
  for (const shown of [sheet.getByText('Ice (cold)'), sheet.getByText('Two'), banner(page, 'No credits')]) {
    await button(page, 'Generate Content').click();
    await expect(shown).toBeVisible();
  }
  expect(service.requests(writer)[0]?.body).toEqual({ providers: ['facebook'], prompt: 'A tagline\nShort' });
  await button(page, 'Previous text').click();
  await button(page, 'Add to post').dblclick();
  await expect(editor).toHaveValue('Ice (cold) $1.');

  const release = service.hold(writer);
  await button(page, 'AI Assist').click();
  await button(page, 'Complete text').click();
  await expect(editor).not.toBeEditable();
  release();
  await expect(editor).toHaveValue(/^Ice \(cold\) \$1\. (?!Ice)\w/);
  expect(await colours(page)).toEqual(['ai Ice (cold) $1.', expect.stringMatching(/^ai  \w/)]);
});

test('hashtags are searched with Enter, tried again and added in the order tapped', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const editor = await compose(page);
  await button(page, 'Hashtags').click();
  const sheet = page.getByRole('dialog', { name: 'Hashtags' });
  await expect(sheet).toContainText('Please write something');
  const search = async (keywords: string) => {
    await sheet.getByRole('searchbox').fill(keywords);
    await page.keyboard.press('Enter');
  };
  await search('');
  await search('12');
  await expect(sheet).toContainText('No hashtag suggestions');

  service.next(hashtags, { status: 500, errors: ['Not now'] });
  await search('fjords');
  await expect(sheet).toContainText('Not now');
  await button(page, 'Try again').click();
  for (const name of ['#slowtravel', '#fjords']) {
    await sheet.getByRole('button', { name }).click();
    await expect(sheet.getByRole('button', { name })).toBeHidden();
  }
  expect(service.requests(hashtags).map(({ query }) => query.text)).toEqual(['12', 'fjords', 'fjords']);
  await page.keyboard.press('Escape');
  await expect(editor).toHaveValue(' #slowtravel #fjords');
});
