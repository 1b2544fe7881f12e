/*
 * Playwright tests of how a post is begun from the calendar: from a day, its menu, a suggested
 * time, an hour or a holiday, and what is left of that for the user 'client'. Each test finds the
 * workspace cut down to two posts, on 10 and 12 March, around a present of 11 March 2026, so one
 * post is past and one to come. A start that succeeds goes through expectComposerAt, which checks
 * the day and time handed over and then discards the text, so that the next start begins without
 * an open route.
 */
import type { Page } from '@playwright/test';

import { expect, seededUser, test } from '../support';
import { openRoutes } from '../support/bridge';
import { account, accounts, editor, send } from '../support/composer';
import { button, field } from '../support/locators';
import { cell, chooseView, expectCells, now, openPosts, seedOnly } from './support';

test.use({ now });
test.beforeEach(({ service }) => {
  // With the 24-hour format on, the names of hours and the Hours field can be compared with plain
  // texts such as "14:00".
  seededUser(service.db, 'demo').settings.is_military = true;
  seedOnly(
    service,
    ['10', '12'].map(day => ({ scheduled_at: `2026-03-${day}T10:00:00Z` })),
  );
});

/**
 * A first click on a free cell adds ", Create Post" to its name; clicking that same cell again
 * goes on to the composer or to a choice of times.
 */
const selected = (page: Page) => page.getByRole('button', { name: /, Create Post$/ });

/** Goes through the composer as far as its picker, and leaves it again. */
async function expectComposerAt(page: Page, day: string, clock: string) {
  await editor(page).fill('Fjords');
  await account(page, accounts.facebook).check();
  await send(page, 'Schedule');
  await expect(page.getByRole('radio', { name: day })).toBeChecked();
  // `clock` must be "HH:MM" with two digits each: "12:30" gives "12" for the hours and "30" for
  // the minutes.
  await expect(field(page, 'Hours')).toHaveValue(clock.slice(0, 2));
  await expect(field(page, 'Minutes')).toHaveValue(clock.slice(3));
  await button(page, 'Cancel').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Close').click();
  await button(page, 'Discard').click();
  // Polled, since the routes may close a little after the click. Without this wait the next step
  // could meet the old composer.
  await expect.poll(() => openRoutes(page)).toEqual([]);
}

test('a post starts from a day, from its menu and from a suggested time', async ({ page, signIn }) => {
  await signIn();
  await openPosts(page);
  await cell(page, 'Tuesday, 10 March').click();
  // The 10th is past: its post can be viewed, but nothing new can be begun there.
  await expect(page.getByRole('dialog').getByRole('button', { name: /Post/ })).toHaveText(['View Post']);
  await button(page, 'Close').click();
  await cell(page, 'Thursday, 12 March').click();
  await button(page, 'Create Post').click();
  // A day without an hour hands over midnight.
  await expectComposerAt(page, 'Thursday 12 March 2026', '00:00');

  await cell(page, 'Wednesday, 11 March').click();
  // Also past, but without a post, so unlike the 10th it has nothing to open.
  await expect(cell(page, 'Monday, 9 March')).toBeDisabled();
  await expect(selected(page)).toHaveAccessibleName(/11 March/);

  await account(page, accounts.facebook).click();
  await button(page, 'Friday, 13 March 2026, Suggested time').click();
  await selected(page).click();
  // The pattern keeps only the manual entry and buttons with a time in them. The list fixes their
  // number and order too, and a label such as "Best time" follows its time without a space.
  await expect(page.getByRole('dialog').getByRole('button', { name: /schedule|:/ })).toHaveText([
    'Manual schedule',
    '09:00Best time',
    '12:00Summer campaign',
    '12:30',
    '18:00',
  ]);
  await button(page, '12:30').click();
  await expectComposerAt(page, 'Friday 13 March 2026', '12:30');
  await expect(selected(page)).toHaveCount(0);
});

test('a post starts from an hour and from a holiday', async ({ page, signIn }) => {
  await signIn();
  await openPosts(page);
  await chooseView(page, 'Weekly');
  // It is 14:35 in Berlin, so the hour from 14:00 is still running and can be chosen, while the
  // one from 13:00 is over.
  await cell(page, 'Wednesday, 11 March 2026, 14:00').click();
  // Nothing is there or can come there, so neither keyboard nor screen reader stops at it.
  await expect(cell(page, 'Wednesday, 11 March 2026, 13:00')).toHaveCount(0);
  await expect(selected(page)).toHaveAccessibleName(/14:00/);
  await cell(page, 'Friday, 13 March 2026, 09:00').click();
  await selected(page).click();
  await expectComposerAt(page, 'Friday 13 March 2026', '09:00');
  await expect(selected(page)).toHaveCount(1);

  await button(page, 'Next week').click();
  await button(page, 'Saturday, 21 March 2026, International Day of Forests, World Poetry Day').click();
  await button(page, 'International Day of Forests').click();
  // Has to be checked before expectComposerAt, whose fill replaces the hashtags.
  await expect(editor(page)).toHaveValue(' #ForestDay #Forests');
  await expectComposerAt(page, 'Saturday 21 March 2026', '00:00');
  await button(page, 'Previous week').click();
  await expect(button(page, 'Friday, 13 March 2026, 09:00')).toBeVisible();
});

test('a user who may not post only views', async ({ page, signIn }) => {
  await signIn('client');
  await openPosts(page);
  await expectCells(page, 'Tuesday, 10 March 2026, 1 post', 'Thursday, 12 March 2026, 1 post');
  // The same day takes a post in the first test; here it is empty and cannot be used.
  await expect(cell(page, 'Friday, 13 March')).toBeDisabled();
  await cell(page, 'Thursday, 12 March').click();
  await expect(page.getByRole('dialog').getByRole('button', { name: /Post/ })).toHaveText(['View Post']);
  await button(page, 'Close').click();

  await chooseView(page, 'Weekly');
  await button(page, 'Next week').click();
  await cell(page, 'Saturday, 21 March 2026, International').click();
  await button(page, 'World Poetry Day').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await chooseView(page, 'Monthly');
  // The list is also empty before a composer opens, so it is read only after the dialog has closed
  // and the view has changed.
  expect(await openRoutes(page)).toEqual([]);
});
