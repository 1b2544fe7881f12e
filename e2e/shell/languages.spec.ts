import type { Route } from '@playwright/test';
import { expect, test } from '../support';

const table = (language: string) => new RegExp(`/${language}-\\w+\\.js`);

test.use({ locale: 'de-CH' });

test('a German device draws nothing before its texts have come, and fetches no other language', async ({ page }) => {
  const fetched: string[] = [];
  page.on('request', request => fetched.push(request.url()));
  let shownMeanwhile: string | undefined;
  await page.route(table('de'), async route => {
    await page.waitForTimeout(500);
    shownMeanwhile = await page.locator('#root').innerText();
    await route.continue();
  });
  await page.goto('/');

  await expect(page.getByRole('button', { name: 'Kostenlose Tools' })).toBeVisible();
  expect(shownMeanwhile).toBe('');
  expect(fetched.filter(url => table('(it|es|fr)').test(url))).toEqual([]);
});

test("the app starts in English when its language's texts can't be fetched", async ({ page }) => {
  await page.route(table('de'), route => route.abort());
  await page.goto('/');

  await expect(page.getByRole('button', { name: 'Free Tools' })).toBeVisible();
});

test("the profile's language takes over from the device's", async ({ page, signIn }) => {
  await signIn('demo', { language: 'fr_FR' });

  await expect(page.getByRole('tab', { name: 'Accueil' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr');
});

test('texts that are long in coming do not hold the start, and take over when they are there', async ({ page }) => {
  const request = new Promise<Route>(resolve => void page.route(table('de'), resolve));
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.getByRole('button', { name: 'Free Tools' })).toBeVisible({ timeout: 15_000 });

  await (await request).continue();
  await expect(page.getByRole('button', { name: 'Kostenlose Tools' })).toBeVisible();
});
