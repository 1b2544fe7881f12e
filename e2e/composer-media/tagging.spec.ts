import type { Page } from '@playwright/test';

import { expect, test } from '../support';
import { account, accounts, editor, openComposer } from '../support/composer';
import { banner, button, field, tab } from '../support/locators';
import { addMedia, photo, reopen, sendAs, tileOption } from './support';

const PRODUCTS = 'GET /api/v1/mentions/instagram_products';

const picture = (page: Page) => page.getByRole('button', { name: /^Tap the photo/ });

async function tapAt(page: Page, x: number, y: number) {
  const { width, height } = (await picture(page).boundingBox())!;
  await picture(page).click({ position: { x: x * width, y: y * height } });
}

/** As shares of the photo. */
async function placeOf(page: Page, number: number) {
  const frame = (await picture(page).boundingBox())!;
  const { x, y, width, height } = (await page.getByRole('tabpanel').getByTestId(`marker ${number}`).boundingBox())!;
  return { x: (x + width / 2 - frame.x) / frame.width, y: (y + height / 2 - frame.y) / frame.height };
}

const near = (x: number, y: number) => ({ x: expect.closeTo(x, 1), y: expect.closeTo(y, 1) });

test('people and products stand where the photo was touched', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, accounts.instagram, accounts.secondShop);
  await addMedia(page, photo('a.png'), photo('b.png'));
  await tileOption(page, 2, 'Tag people or products');
  await tapAt(page, 0.03, 0.04);
  await expect(field(page, 'Instagram username')).toBeHidden();
  await tapAt(page, 0.25, 0.3);
  await expect(field(page, 'Instagram username')).toBeFocused();
  await page.keyboard.type('jan');
  await page.getByRole('button', { name: /^Jane Doe/ }).waitFor();
  await page.getByRole('button', { name: /^Jane Doe/ }).click();
  await tapAt(page, 0.8, 0.6);
  await field(page, 'Instagram username').fill('somebody');
  await page.keyboard.press('Enter');
  await expect(tab(page, 'People (2)')).toBeVisible();

  // The first shop's answer comes only after the second has been chosen.
  await tab(page, 'Products').click();
  await tapAt(page, 0.5, 0.5);
  const answer = service.hold(PRODUCTS);
  const asked = page.waitForRequest(/instagram_products/);
  await field(page, 'Search products').fill('tour');
  await asked;
  await account(page, accounts.secondShop).click();
  answer();
  await tapAt(page, 0.5, 0.4);
  service.next(PRODUCTS, { status: 500, errors: ['The shop is closed'] });
  await field(page, 'Search products').fill('tou');
  await expect(banner(page, 'The shop is closed')).toBeVisible();
  await field(page, 'Search products').fill('tour');
  await expect(page.getByRole('group', { name: 'Suggestions' }).getByRole('button')).toHaveText([
    'Touring pack 45 l',
    'Touring gloves',
  ]);
  await button(page, 'Touring gloves').click();
  await expect(page.getByText('Clothing / Touring gloves')).toBeVisible();
  await tapAt(page, 0.6, 0.2);
  await field(page, 'Search products').fill('pack');
  await button(page, 'Touring pack 45 l').waitFor();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/Touring pack 45 l$/)).toBeVisible();
  await button(page, 'Remove Touring pack 45 l').click();
  await button(page, 'Save').click();

  const [first, second] = await sendAs(page, service, 'Draft');
  expect(first?.media?.[0]?.user_tags ?? []).toEqual([]);
  expect(first?.media?.[1]).toMatchObject({
    user_tags: [
      { ...near(0.25, 0.3), id: 'jane', name: 'Jane Doe' },
      { ...near(0.8, 0.6), username: 'somebody' },
    ],
    product_tags: [{ ...near(0.5, 0.4), account_id: second?.account_id, catalog_name: 'Clothing' }],
  });

  await page.setViewportSize({ width: 520, height: 900 });
  await reopen(page, service, first);
  await tileOption(page, 2, 'Tag people or products');
  await expect.poll(() => placeOf(page, 2)).toEqual(near(0.8, 0.6));
  await button(page, 'Remove Jane Doe').click();
  await button(page, 'Cancel').click();
  await tileOption(page, 2, 'Tag people or products');
  await expect(tab(page, 'People (2)')).toBeVisible();
});

test('X takes only the accounts that it suggests', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, accounts.twitter);
  await editor(page).fill('With Anna');
  await addMedia(page, photo('a.png'));
  await tileOption(page, 1, 'Tag people');
  await field(page, 'Twitter/X Account').fill('anna');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^Anna Berg/ }).tap();
  await button(page, 'Save').click();

  const [post] = await sendAs(page, service, 'Publish');
  expect(post?.media?.[0]?.user_tags).toEqual([expect.objectContaining({ id: 'annaberg', verified: 'verified' })]);
  expect(post?.media?.[0]?.user_tags?.[0]).not.toHaveProperty('x');
});
