import { answer, chooseRow, closePost, postClosed } from '../post-details/support';
import { expect, seededUser, test } from '../support';
import { editor, openComposer } from '../support/composer';
import { banner, button, heading } from '../support/locators';
import { rowsDrawn } from '../support/time';
import { cards, cell, chooseView, drag, expectCells, loading, loadPosts, now, openPosts, seedOnly } from './support';

test.use({ now });

for (const [week_starts_on_monday, is_military, week, early, late] of [
  [true, true, 'Mar 23 - Mar 29', '00:00', '03:00'],
  [false, false, 'Mar 29 - Apr 04', '12:00 AM', '03:00 AM'],
] as const) {
  test(`a post has one day and hour in all views, also at the clock change of ${week}`, async ({
    page,
    service,
    signIn,
  }) => {
    Object.assign(seededUser(service.db, 'demo').settings, { week_starts_on_monday, is_military });
    const recycling = { gap: 1, gap_freq: 'Year', start_date: '2026-03-29T01:45:00Z' } as const;
    seedOnly(service, [
      { scheduled_at: '2026-03-28T23:30:00Z' },
      { scheduled_at: '2026-03-29T01:15:00Z' },
      { scheduled_at: '2026-03-29T01:30:00Z', state: 'failed', recycling: true },
      { state: 'recycling', details: recycling },
      { scheduled_at: '2026-04-05T10:00:00Z' },
    ]);
    await signIn();
    await openPosts(page);
    const sunday = 'Sunday, 29 March 2026';
    await expectCells(page, `${sunday}, 4 posts`, 'Sunday, 5 April 2026, 1 post');
    // Here the last day may lie under the "+", and scrolls clear of it.
    await cell(page, 'Sunday, 5 April 2026').click();
    await button(page, 'Close').click();

    await chooseView(page, 'Weekly');
    await expect(cell(page, 'Friday, 13 March 2026, 08:00( AM)?$')).toBeInViewport({ ratio: 0.9 });
    await expect(cell(page, 'Friday, 13 March 2026, 06:00( AM)?$')).not.toBeInViewport();
    await page.getByRole('button', { name: / - Mar/ }).click();
    await page.getByRole('radio', { name: 'Sunday 29 March 2026' }).click();
    await button(page, 'Confirm').click();
    await expect(button(page, week)).toBeVisible();
    await expectCells(page, `${sunday}, ${early}, 1 post`, `${sunday}, ${late}, 3 posts`);
    await expect(cell(page, `${sunday}, \\d`)).toHaveCount(24);

    await cell(page, `${sunday}, ${late}`).click();
    await button(page, 'View Posts').click();
    await expect(cards(page)).toHaveText([
      /Scheduled.*Mar 29 2026 03:15/,
      /Failed.*Mar 29 2026 03:30/,
      /Recycle prediction.*Mar 29 2026 03:45/,
    ]);
    await button(page, 'Close').click();

    await chooseView(page, 'List View');
    await expect(heading(page, 'Sunday mar 29')).toBeVisible();
    await expect(cards(page)).toHaveText([/Mar 29 2026 (00:30|12:30 AM)/, /03:15/, /03:30/]);
  });
}

test('the grid answers its header through quick paging, late answers and failures', async ({
  page,
  service,
  signIn,
}) => {
  seedOnly(
    service,
    ['03-31', '04-15', '05-15'].map(day => ({ scheduled_at: `2026-${day}T10:00:00Z` })),
  );
  await signIn();
  await openPosts(page);
  await expectCells(page, 'Tuesday, 31 March 2026, 1 post');

  const answerApril = service.hold(loadPosts);
  await button(page, 'Next month').click();
  await expect.poll(() => service.requests(loadPosts).at(-1)?.query.from).toBe('2026-03-30');
  // March 31 is in April's grid too, but what is held is no answer for April.
  await expectCells(page);
  await button(page, 'Next month').click();
  await expectCells(page, 'Friday, 15 May 2026, 1 post');
  answerApril();

  service.next(loadPosts, { status: 500, errors: ['Reload refused'] }, { status: 500, errors: ['Load refused'] });
  await button(page, 'Reload').click();
  await expect(banner(page, 'Reload refused')).toBeVisible();
  await expectCells(page, 'Friday, 15 May 2026, 1 post');

  await page.getByRole('button', { name: 'Today' }).dispatchEvent('click');
  await expect(page.getByText('Load refused', { exact: true })).toBeVisible();
  await expectCells(page);
  await button(page, 'Try again').click();
  await expectCells(page, 'Tuesday, 31 March 2026, 1 post');
});

test('grid and sheet follow what happens to a post in its details', async ({ page, service, signIn }) => {
  seedOnly(
    service,
    ['Moved', 'Deleted'].map((text, index) => ({ text, scheduled_at: `2026-03-12T1${index}:00:00Z` })),
  );
  const deletePost = async (text: string) => {
    await cards(page).getByText(text).click();
    await chooseRow(page, 'Delete');
    await answer(page, 'Delete');
    await postClosed(page);
  };
  const loads = () => service.requests(loadPosts).filter(({ query }) => query.from).length;
  await signIn();
  await openPosts(page);
  await cell(page, 'Thursday, 12 March').click();
  const before = loads();
  await button(page, 'View Posts').click();
  await deletePost('Deleted');
  await expect(cards(page)).toHaveText([/Moved/]);

  await cards(page).click();
  await chooseRow(page, 'Reschedule');
  await page.getByRole('radio', { name: 'Friday 20 March 2026' }).click();
  await button(page, 'Confirm').click();
  await expect(banner(page, 'The date was changed successfully')).toBeVisible();
  await closePost(page);
  await expect(cards(page)).toHaveText([/Mar 20 2026 11:00 AM/]);
  await button(page, 'Close').click();
  await expectCells(page, 'Friday, 20 March 2026, 1 post');

  await cell(page, 'Friday, 20 March').click();
  await button(page, 'View Post').click();
  await deletePost('Moved');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expectCells(page);
  // Only the new date may bring in others.
  expect(loads()).toBe(before + 1);
});

test.describe('on a small phone, at the end of a month', () => {
  test.use({ now: '2026-03-30T09:00:00Z', viewport: { width: 360, height: 640 } });

  test('the month opens at today, and "Today" leads back there', async ({ page, signIn }) => {
    await signIn();
    await openPosts(page);
    const today = cell(page, 'Monday, 30 March 2026, Today');
    await expect(today).toBeInViewport({ ratio: 0.9 });
    await cell(page, 'Monday, 23 February 2026').scrollIntoViewIfNeeded();
    await expect(today).not.toBeInViewport();
    await button(page, 'Today').click();
    await expect(today).toBeInViewport({ ratio: 0.9 });
  });

  test('month and week keep their place while a post is written above them', async ({ page, signIn }) => {
    // When the composer closes with an animation, the screen beneath comes back some frames later.
    await page.emulateMedia({ reducedMotion: 'no-preference' });
    await signIn();
    await openPosts(page);
    for (const [view, start, place] of [
      ['Monthly', 'Monday, 30 March 2026', 'Monday, 23 February 2026'],
      ['Weekly', 'Tuesday, 31 March 2026, 08:00 AM', 'Monday, 30 March 2026, 10:00 PM'],
    ] as const) {
      await chooseView(page, view);
      await expect(cell(page, start)).toBeInViewport({ ratio: 0.9 });
      const left = page.getByLabel(place);
      await left.scrollIntoViewIfNeeded();
      const before = await left.boundingBox();
      await openComposer(page);
      await expect(left).toBeHidden();
      await button(page, 'Close').click();
      await expect(editor(page)).toHaveCount(0);
      await rowsDrawn(page);
      expect(await left.boundingBox()).toEqual(before);
    }
  });
});

test('in a split screen the month opens at today', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 360, height: 400 });
  await signIn();
  await openPosts(page);
  await expect(cell(page, 'Wednesday, 11 March 2026, Today')).toBeInViewport({ ratio: 0.9 });
});

for (const by of ['mouse', 'finger'] as const) {
  test(`a swipe by ${by} turns month and week, and presses no cell`, async ({ page, service, signIn }) => {
    const swipe = (from: number, to: number) => drag(page, by, { x: from, y: 500 }, { x: to, y: 500 });
    seedOnly(service, []);
    await signIn();
    await openPosts(page);
    await swipe(320, 100);
    await expect(button(page, 'April 2026')).toBeVisible();
    await expect(loading(page)).toHaveCount(0);
    // Too short to turn, and it ends on the cell on which it began.
    await swipe(215, 180);
    await swipe(100, 320);
    await expect(button(page, 'March 2026')).toBeVisible();
    await button(page, 'Next month').click();
    await expect(button(page, 'April 2026')).toBeVisible();
    await expect(page.getByRole('button', { name: /, Create Post$/ })).toHaveCount(0);

    await chooseView(page, 'Weekly');
    // While it scrolls to the start of the day, a finger belongs to the scroll view.
    await expect(cell(page, 'Monday, 6 April 2026, 06:00 AM')).not.toBeInViewport();
    await cell(page, 'Monday, 6 April 2026, 11:00 AM').click({ trial: true });
    await swipe(320, 100);
    await expect(button(page, 'Apr 13 - Apr 19')).toBeVisible();
  });
}

test('a tap on a slot draws no other slots anew than the old and the new selection', async ({
  page,
  service,
  signIn,
}) => {
  seedOnly(service, [{ scheduled_at: '2026-03-12T11:00:00Z' }]);
  await signIn();
  await openPosts(page);
  await chooseView(page, 'Weekly');
  await expectCells(page, 'Thursday, 12 March 2026, 12:00 PM, 1 post');
  await cell(page, 'Friday, 13 March 2026, 09:00 AM').tap();

  // React hands an element a new object of properties each time that it draws it.
  const changedSlots = await page.evaluateHandle(() => {
    const slots = [...document.querySelectorAll('[aria-label*="2026, "]')];
    const propsOf = (slot: Element) => Object.entries(slot).find(([key]) => key.startsWith('__reactProps'))?.[1];
    const before = slots.map(propsOf);
    return () => slots.filter((slot, index) => propsOf(slot) !== before[index]).map(slot => slot.ariaLabel);
  });
  await cell(page, 'Saturday, 14 March 2026, 10:00 AM').tap();
  await expect
    .poll(() => changedSlots.evaluate(list => list()))
    .toEqual(['Friday, 13 March 2026, 09:00 AM', 'Saturday, 14 March 2026, 10:00 AM, Create Post']);
});
