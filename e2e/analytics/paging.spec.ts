import type { Page } from '@playwright/test';

import { expect, test } from '../support';
import { button, tab } from '../support/locators';
import { rowsDrawn } from '../support/time';
import { analyse, choosePeriod, now, openAnalytics, openRow, rows } from './support';

test.use({ now });
test.slow();

const ways = {
  async finger(page: Page) {
    const screen = await page.context().newCDPSession(page);
    for (let y = 700; y >= 300; y -= 200) {
      const type = y === 700 ? 'touchStart' : 'touchMove';
      await screen.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 160, y }] });
    }
    // Lifted, the finger would fling the list past rows that are then never drawn.
    await screen.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
    await screen.detach();
  },
  wheel: (page: Page) => page.mouse.wheel(0, 400),
};

for (const [by, scroll] of Object.entries(ways)) {
  /** Opens a list, and scrolls until as many different rows have passed as the service has. */
  async function readThrough(page: Page, kind: Parameters<typeof rows>[1], asked: RegExp, open: () => Promise<void>) {
    const [firstPage] = await Promise.all([page.waitForResponse(asked), open()]);
    // Asked again: the app reads answers as blobs, and the browser keeps no copy of those.
    const headers = await firstPage.request().allHeaders();
    const { total, posts, records, insights } = await (await page.request.get(firstPage.url(), { headers })).json();
    expect(total).toBeGreaterThan((posts ?? records ?? insights).length);
    await rows(page, kind).first().hover();

    const seen = new Set<string | null>();
    const readOn = async () => {
      const ids = await rows(page, kind).evaluateAll(all => all.map(row => row.getAttribute('data-testid')));
      expect(new Set(ids).size).toBe(ids.length);
      ids.forEach(id => seen.add(id));
      await scroll(page);
      await rowsDrawn(page);
      return seen.size;
    };
    await expect.poll(readOn, { intervals: [50], timeout: 80_000 }).toBe(total);
  }

  test(`posts, hashtags and competitors page to their end by ${by}`, async ({ page, signIn }) => {
    await signIn();
    await openAnalytics(page);
    await readThrough(page, 'insight', /post_insights/, () => tab(page, 'Post Insights').click());
    await readThrough(page, 'hashtag', /hashtag_insights/, () => tab(page, 'Hashtags').click());
    await readThrough(page, 'competitor', /competitors\/analytics/, () => tab(page, 'Competitors').click());
  });

  test(`the posts of all competitors and those of one page to their end by ${by}`, async ({ page, signIn }) => {
    await signIn();
    await openAnalytics(page, 'Competitors');
    await analyse(page, 'Northlight Travel');
    await choosePeriod(page, 'Last 28 Days');
    await readThrough(page, 'insight', /competitors=true/, () => button(page, 'View Recent Posts').click());
    await button(page, 'Back').click();

    await choosePeriod(page, 'Last 90 Days');
    const rival = rows(page, 'competitor').filter({ hasText: 'Fjord & Fell Tours' });
    await readThrough(page, 'insight', /competitor_id=/, () => openRow(rival));
  });
}
