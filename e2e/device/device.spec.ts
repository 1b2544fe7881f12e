import { expect, test } from '../support';

test('the start fetches one font file, and nothing of the crash-reporting client', async ({ page }) => {
  const fetched: string[] = [];
  page.on('request', request => fetched.push(request.url()));
  await page.goto('/');
  await expect(page.getByRole('button').first()).toBeVisible();
  await page.evaluate(() => document.fonts.ready);

  expect(fetched.filter(url => /\.(woff2?|ttf)\b/.test(url))).toEqual([expect.stringContaining('inter-latin-wght')]);
  expect(await page.evaluate(() => '__SENTRY__' in window)).toBe(false);
});

test('a token that an earlier installation has left behind is removed, and never sent', async ({ page }) => {
  const key = 'insecure:authorizationToken';
  await page.addInitScript(name => localStorage.setItem(name, 'left behind'), key);
  const sent: (string | undefined)[] = [];
  page.on('request', request => sent.push(request.headers().authorization));
  await page.goto('/');
  await expect(page.getByRole('button').first()).toBeVisible();

  expect(await page.evaluate(name => localStorage.getItem(name), key)).toBeNull();
  expect(sent).not.toContain('left behind');
});
