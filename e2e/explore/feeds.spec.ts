import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { feedsOf } from '../../service/state/explore/feeds';
import { expect, seededWorkspace, test } from '../support';
import { expectRoute, openRoute, tapPush } from '../support/bridge';
import { accounts, editor } from '../support/composer';
import { banner, button, field, tab } from '../support/locators';
import { answer, articles, expectAsked, openExplore, panel, press, radio, readThrough } from './support';

const labels = 'GET /api/v1/timeslot_labels';

const feeds = ({ db }: Service) => feedsOf(seededWorkspace(db, 'main'), db);
const feedNamed = (service: Service, name: string) => feeds(service).find(({ record }) => record.name === name)!;

async function filterBy(page: Page, group: 'RSS feed' | 'usage', name: string) {
  await press(page, 'Filter RSS Feeds');
  await press(page, new RegExp(`^Filter by ${group}`));
  await radio(page, name).click();
  await press(page, 'Apply');
}

async function pick(page: Page, name: string) {
  await press(page, /^Select where to/);
  await page
    .getByRole('menuitem')
    .filter({ has: page.getByText(name, { exact: true }) })
    .click();
}

test('on a small phone an article has its whole word for sharing', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await signIn('demo', { language: 'es_ES' });
  await tab(page, 'Explorar').click();
  await tab(page, 'Feeds RSS').click();
  const share = panel(page).getByRole('button', { name: 'Compartir' }).first();
  // Two lines are higher.
  expect((await share.boundingBox())!.height).toBeLessThan(40);
});

test('a feed is added, automated, renamed, synced and deleted', async ({ page, service, signIn }) => {
  await signIn();
  await openExplore(page, 'RSS Feeds');
  await press(panel(page), 'Add RSS Feed');
  await field(page, 'Feed name').fill(' Huts ');
  await field(page, 'Feed URL').fill('nonsense');
  await press(page, 'Add');
  await expect(banner(page, 'We could not find an RSS feed')).toBeVisible();

  await field(page, 'Feed URL').fill('https://huts.example.com/rss');
  for (const word of [' Winter ', 'WINTER']) {
    await field(page, 'Include keywords').fill(word);
    await page.keyboard.press('Enter');
  }
  await expect(field(page, 'Include keywords')).toHaveValue('WINTER');
  // As on a phone, where the field keeps the focus.
  await field(page, 'Exclude keywords').fill('Skye');
  await button(page, 'Add').dispatchEvent('click');

  await radio(page, 'Auto Post').click();
  await pick(page, accounts.facebook);
  await pick(page, accounts.twitter);
  await page.getByRole('checkbox', { name: 'Add a posting delay' }).click();
  await field(page, 'Posting delay').fill('36');
  await field(page, 'Posting delay').fill('361');
  await expect(field(page, 'Posting delay')).toHaveValue('36');
  await radio(page, 'Auto Schedule').click();
  await expect(page.getByRole('group', { name: 'cannot be auto scheduled' })).toContainText(accounts.twitter);
  await press(page, /^Select label/);
  const label = await page.getByRole('menuitemradio').nth(1).innerText();
  await page.getByRole('menuitemradio').nth(1).click();
  await press(page, 'Apply');

  await expect(articles(page).first()).toContainText(/Winter in.*Huts/);
  const saved = {
    include_keywords: ['Winter'],
    exclude_keywords: ['Skye'],
    action: 'auto_schedule',
    accounts: [{ label }],
    delay: { duration: 36, unit: 'Minute' },
  };
  expect(feedNamed(service, 'Huts').record).toMatchObject(saved);

  // Applied before the labels have come.
  service.hold(labels);
  await press(page, 'Edit RSS Feed');
  await expect(field(page, 'Feed URL')).not.toBeEditable();
  await field(page, 'Feed name').fill('Cabins');
  await press(page, 'Next');
  // A colleague is faster.
  feedNamed(service, 'Huts').record.exclude_keywords = ['Isle'];
  await press(page, 'Apply');
  await expect(panel(page).getByText('Cabins')).toBeVisible();
  expect(feedNamed(service, 'Cabins').record).toMatchObject({ ...saved, exclude_keywords: ['Isle'] });

  await press(page, 'Sync RSS feed');
  await answer(page, 'Confirm');
  await expect(banner(page, 'successfully synced')).toBeVisible();

  service.always('GET /api/v1/rss_feeds', { status: 500 });
  await press(page, 'Delete RSS feed');
  await answer(page, 'Delete');
  await expect(panel(page)).toContainText('All RSS Feeds');
  await press(page, 'Filter RSS Feeds');
  await press(page, /^Filter by RSS feed/);
  await expect(page.getByRole('radio')).toHaveCount(4);
});

test('an edit that is refused at first takes back nothing that a colleague has changed meanwhile', async ({
  page,
  service,
  signIn,
}) => {
  const { record } = feedNamed(service, 'Trail Notes');
  await signIn();
  await openExplore(page, 'RSS Feeds');
  await expect(panel(page)).toContainText('All RSS Feeds');
  await filterBy(page, 'RSS feed', 'Trail Notes');
  await press(page, 'Edit RSS Feed');
  await press(page, 'Next');
  record.name = 'Lodges';
  const [target] = record.accounts;
  target!.label = 'Theirs';
  service.next('PUT /api/v1/rss_feeds/:id', { status: 422, errors: ['Not today'] });
  await press(page, 'Apply');
  await expect(banner(page, 'Not today')).toBeVisible();
  await press(page, 'Cancel');
  await press(page, 'Next');
  await radio(page, 'No Action').click();
  await press(page, 'Apply');
  await expect(banner(page, 'Updated RSS Feed.')).toBeVisible();
  expect(record).toMatchObject({ name: 'Lodges', action: 'none' });
  expect(record.accounts).toContainEqual(target);
});

test('labels that fail turn the action off, unless auto schedule was left before', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openExplore(page, 'RSS Feeds');
  await expect(panel(page)).toContainText('All RSS Feeds');
  await filterBy(page, 'RSS feed', 'Trail Notes');
  await press(page, 'Edit RSS Feed');
  await press(page, 'Next');

  const refuse = service.hold(labels, { status: 500 });
  await radio(page, 'Auto Schedule').click();
  await radio(page, 'Auto Post').click();
  const refusal = page.waitForResponse(/timeslot_labels/);
  refuse();
  await (await refusal).finished();
  await press(page, `Remove ${accounts.instagram}`);
  await expect(radio(page, 'Auto Post')).toBeChecked();

  service.next(labels, { status: 500 });
  await radio(page, 'Auto Schedule').click();
  await expect(banner(page, 'An error occurred when attempting to get your timeslots.')).toBeVisible();
  await expect(radio(page, 'No Action')).toBeChecked();
});

for (const form of ['the automation', "the feed's form"]) {
  test(`a feed is saved where it is when a reminder switches the workspace under ${form}`, async ({
    page,
    service,
    signIn,
  }) => {
    const { record } = feedNamed(service, 'Trail Notes');
    const targets = structuredClone(record.accounts);
    const other = seededWorkspace(service.db, 'asAdmin');
    await signIn();
    await openExplore(page, 'RSS Feeds');
    await expect(panel(page)).toContainText('All RSS Feeds');
    await filterBy(page, 'RSS feed', 'Trail Notes');
    await press(page, 'Edit RSS Feed');
    if (form === 'the automation') await press(page, 'Next');
    await tapPush(page, { type: 'post_reminder', postId: String(other.posts[0]?.id), workspaceId: String(other.id) });
    await expectRoute(page, 'ReminderPostScreen');
    await press(page, 'Back');
    if (form !== 'the automation') await press(page, 'Next');

    await press(page, /^Select where to/);
    for (const { name } of other.accounts) await expect(page.getByRole('menuitem', { name })).toHaveCount(0);
    await page.keyboard.press('Escape');
    await radio(page, 'Auto Schedule').click();
    await press(page, 'Apply');
    await expect(banner(page, 'Updated RSS Feed.')).toBeVisible();
    expect(record).toMatchObject({ action: 'auto_schedule', accounts: targets });
  });
}

test('articles are deleted, paged through without a gap, and used', async ({ page, service, signIn }) => {
  const recover = service.always('GET /api/v1/rss_feeds', { status: 500, errors: ['No feeds now'] });
  await signIn();
  await openExplore(page, 'RSS Feeds');
  await expect(panel(page)).toContainText('No feeds now');
  recover();
  await press(panel(page), 'Try again');
  await expect(panel(page)).toContainText('All RSS Feeds');

  const newest = articles(page).filter({ hasText: (await articles(page).first().textContent())! });
  service.next('DELETE /api/v1/rss_feeds/delete_rss_items', { answer: { deleted_ids: [] } });
  await press(newest, 'Delete');
  await answer(page, 'Delete');
  await expect(page.getByRole('alert')).toBeVisible();
  await press(newest, 'Delete');
  await answer(page, 'Delete');
  await expect(newest).toHaveCount(0);
  await readThrough(page, articles(page), feeds(service).flatMap(feed => feed.articles).length);

  const { title } = feedNamed(service, 'Trail Notes').articles.findLast(({ used }) => !used)!;
  const shared = articles(page).filter({ hasText: `${title}Trail Notes` });
  await filterBy(page, 'usage', 'Unused');
  await page.getByRole('searchbox').fill(title);
  await expect(articles(page).filter({ hasNotText: title })).toHaveCount(0);
  await press(shared, 'Share');
  await expect(editor(page)).toHaveValue(/^https:\/\/trail-notes\.example\.com/);
  await openRoute(page, 'RootNavigation');
  await press(page, 'Discard');
  await expect(shared).toContainText(/^Used/);
  await filterBy(page, 'usage', 'Used');
  await expect(shared).toBeVisible();
});

test('a notification leads to the feeds, whose unused articles page without a gap after one was shared', async ({
  page,
  service,
  signIn,
}) => {
  const stored = feeds(service).flatMap(feed => feed.articles);
  for (const article of stored) article.used = false;
  await signIn();
  await press(page, /^Notifications/);
  const row = page.getByTestId(/^notification /).filter({ hasText: 'A feed could not be read' });
  await page
    .getByTestId(/^notification /)
    .first()
    .hover();
  await expect.poll(() => page.mouse.wheel(0, 300).then(() => row.count()), { intervals: [50] }).toBe(1);
  await row.click();
  await expect(panel(page)).toContainText('All RSS Feeds');

  await filterBy(page, 'usage', 'Unused');
  await expectAsked(service, 'GET /api/v1/rss_feeds/workspace_rss_items', 'used', { page: '0' });
  await press(articles(page).first(), 'Share');
  await editor(page).waitFor();
  await page.goBack();
  await press(page, 'Discard');
  await expect(articles(page).filter({ hasText: /^Used/ })).toHaveCount(1);
  await readThrough(page, articles(page), stored.length);
});
