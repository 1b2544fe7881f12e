import { expect, test } from '../support';
import { accounts, choose, editor, openComposer, send } from '../support/composer';
import { button, field } from '../support/locators';
import { dialog, kind, reopen, sendAs } from './support';

test('an X post becomes a long post under the typing hand, until a tab is picked', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page, accounts.twitter);
  const start = 'word '.repeat(55);
  await editor(page).fill(`${start}end`);
  for (const _letter of 'end') await page.keyboard.press('ArrowLeft');
  await page.keyboard.type('one two ');
  await expect(kind(page, 'Long Post')).toHaveAttribute('aria-selected', 'true');
  await page.keyboard.type('three ');
  await expect(editor(page)).toHaveValue(`${start}one two three end`);

  await kind(page, 'Post').click();
  await editor(page).pressSequentially('!');
  await expect(page.getByText('Twitter: Text will be truncated')).toBeVisible();
  await expect(kind(page, 'Post')).toHaveAttribute('aria-selected', 'true');

  await choose(page, accounts.plainX);
  await kind(page, 'Long Post').click();
  await expect(page.getByText('Long Posts are only available to X Premium subscribers')).toBeVisible();
  await expect(kind(page, 'Post')).toHaveAttribute('aria-selected', 'true');
});

test.describe('on Google', () => {
  test.use({ now: '2026-03-11T09:00:00Z' });

  test('an event needs its title and dates, and keeps them with its button', async ({ page, service, signIn }) => {
    await signIn();
    await openComposer(page, accounts.google);
    await editor(page).fill('Come by');
    await kind(page, 'Photo').click();
    await expect(button(page, 'Category: Unspecified category')).toBeVisible();
    await kind(page, 'Offer').click();
    await kind(page, 'Event').click();
    await send(page, 'Publish');
    await expect(page.getByRole('listitem').filter({ hasText: 'An event needs a title.' })).toBeVisible();

    await field(page, 'Event Title').fill('Slide night');
    for (const name of ['Start date', 'End date']) {
      await button(page, name).click();
      await dialog(page).getByRole('button', { name: 'Confirm' }).click();
      await expect(button(page, `${name}: 03/11/2026`)).toBeVisible();
    }
    await button(page, '+ Add call to action').click();
    await button(page, 'Book').click();
    await field(page, 'url').fill('example.com/book');

    const [post] = await sendAs(page, service, 'Publish');
    const { start = '', end = '' } = post?.details ?? {};
    expect(post).toMatchObject({ title: 'BOOK', url: 'example.com/book', details: { type: 'event' } });
    expect(start).toMatch(/^2026-03-11T10:\d\d:00\+01:00$/);
    expect(Date.parse(end) - Date.parse(start)).toBe(5 * 60_000);

    await reopen(page, service, post);
    await expect(field(page, 'Event Title')).toHaveValue('Slide night');
    await expect(button(page, '+ Add call to action: Book')).toBeVisible();
    await expect(kind(page, 'Event')).toBeHidden();
  });
});
