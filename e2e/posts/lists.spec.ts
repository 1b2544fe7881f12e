import type { Page } from '@playwright/test';

import type { PostRow } from '../../service/state/db';
import { answer, chooseRow, closePost, noteField, postClosed } from '../post-details/support';
import { expect, seededUser, seededWorkspace, test } from '../support';
import { expectRoute, openRoute, openRoutes } from '../support/bridge';
import { account, accounts } from '../support/composer';
import { banner, button, homeTab, tab } from '../support/locators';
import { comeBack, rowsDrawn } from '../support/time';
import { cards, chooseState, chooseView, drag, expectCells, loadPosts, now, openPosts, seedOnly } from './support';

test.use({ now });

const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

test.describe('with a mouse', () => {
  test.use({ isMobile: false, hasTouch: false });

  /** Turns the wheel until the text shows, and notes the cards that pass. */
  async function wheelTo(page: Page, text: string, seen = new Set<string>()) {
    await page.mouse.move(200, 500);
    await expect(async () => {
      for (const card of await cards(page).allTextContents()) seen.add(/Fjord \d+/.exec(card)?.[0] ?? card);
      await page.mouse.wheel(0, 600);
      await rowsDrawn(page);
      expect(await page.getByText(text, { exact: true }).count()).toBe(1);
    }).toPass({ intervals: [50] });
    for (const card of await cards(page).allTextContents()) seen.add(/Fjord \d+/.exec(card)?.[0] ?? card);
  }

  test('drafts page to their end under a search, through a failed page and a deletion', async ({
    page,
    service,
    signIn,
  }) => {
    const texts = Array.from({ length: 100 }, (_, index) => (index % 2 ? `Fjord ${(99 - index) / 2}` : 'Other'));
    seedOnly(
      service,
      texts.map(text => ({ state: 'draft', text })),
    );
    await signIn();
    await openPosts(page);
    await chooseState(page, 'Draft');
    await expect(page.getByText('Other').first()).toBeVisible();
    await expect(button(page, 'Calendar view')).toBeHidden();

    service.next(loadPosts, {}, {}, { status: 500, errors: ['Not now'] });
    await page.getByRole('searchbox').fill('fjord');
    await expect(page.getByText('Fjord 1', { exact: true })).toBeVisible();
    const seen = new Set<string>();
    await wheelTo(page, 'Fjord 39', seen);
    await page.getByText('Fjord 38').click();
    await chooseRow(page, 'Delete');
    await answer(page, 'Delete');
    await expect(page.getByText('Fjord 38')).toHaveCount(0);
    await button(page, 'Try again').click();
    await wheelTo(page, 'Fjord 49', seen);
    // The deletion has moved this one onto a page that was loaded already.
    expect(seen).toContain('Fjord 40');
    expect([...seen].filter(text => !text.startsWith('Fjord'))).toEqual([]);

    await page.reload();
    await openPosts(page);
    await expect(page.getByText('Other').first()).toBeVisible();
    await chooseState(page, 'All');
    await expect(page.getByText('You have no posts here!')).toBeVisible();
    await page.reload();
    await openPosts(page);
    await expect(button(page, 'Thursday, 12 March 2026')).toBeVisible();
  });

  test('a list keeps its place beneath a post, where no key reaches it', async ({ page, service, signIn }) => {
    seedOnly(
      service,
      Array.from({ length: 60 }, (_, index) => ({ state: 'draft', text: `Fjord ${index}` })),
    );
    await signIn();
    await openPosts(page);
    await chooseState(page, 'Draft');
    await wheelTo(page, 'Fjord 30');
    const opener = page.getByText('Fjord 30', { exact: true });
    await opener.scrollIntoViewIfNeeded();
    const place = await opener.boundingBox();
    await opener.click();
    await noteField(page).focus();

    const isCovered = page.locator(':focus').and(page.locator('[aria-hidden=true] *'));
    for (let press = 0; press < 12; press++) {
      await page.keyboard.press('Tab');
      await expect(isCovered).toHaveCount(0);
    }
    expect(await cards(page).count()).toBeLessThan(20);
    await closePost(page);
    expect(await opener.boundingBox()).toEqual(place);
  });

  test('Tab walks through a long day in order, there and back', async ({ page, service, signIn }) => {
    const ids = seedOnly(
      service,
      Array.from({ length: 21 }, (_, index) => ({
        scheduled_at: `2026-03-12T${String(index).padStart(2, '0')}:00:00Z`,
      })),
    ).map(({ id }) => id);
    await signIn();
    await openPosts(page);
    await chooseView(page, 'List View');
    await cards(page).first().focus();
    for (const [key, expected] of [
      ['Tab', ids],
      ['Shift+Tab', ids.toReversed()],
    ] as const) {
      for (const id of expected) {
        await expect(page.getByTestId(`post ${id}`)).toBeFocused();
        if (id !== expected.at(-1)) await page.keyboard.press(key);
      }
    }
  });
});

test('drafts page to their end by finger, each page once, and no card takes the drag for a tap', async ({
  page,
  service,
  signIn,
}) => {
  seedOnly(
    service,
    Array.from({ length: 45 }, (_, index) => ({ state: 'draft', text: `Fjord ${45 - index}` })),
  );
  await signIn();
  await openPosts(page);
  await chooseState(page, 'Draft');
  await expect(page.getByText('Fjord 1', { exact: true })).toBeVisible();

  await expect(async () => {
    await drag(page, 'finger', { x: 150, y: 720 }, { x: 150, y: 260 });
    expect(await page.getByText('Fjord 45').count()).toBe(1);
  }).toPass({ intervals: [0] });
  const pages = service
    .requests(loadPosts)
    .flatMap(({ query }) => (query.state === 'draft' ? [Number(query.page)] : []));
  expect(pages).toEqual([0, 1, 2]);
  expect(await openRoutes(page)).toEqual([]);
});

test('the list opens at the present and keeps its place, and a draft idea opens its own screen', async ({
  page,
  service,
  signIn,
}) => {
  const days = Array.from({ length: 28 }, (_, index) => String(index + 1).padStart(2, '0'));
  const details = {
    type: 'offer',
    title: 'Spring sale',
    start: '2026-03-10T23:30:00Z',
    end: '2026-03-20T10:00:00Z',
  } as const;
  const posts = seedOnly(service, [
    ...days.map(day => ({ text: `Day ${day}`, scheduled_at: `2026-03-${day}T18:00:00Z` })),
    { excerpt: 'Ten percent off', scheduled_at: '2026-03-11T08:00:00Z', details },
    { state: 'draft_public', account_id: undefined, text: 'An idea' },
  ]);
  await signIn();
  await openPosts(page);
  await chooseView(page, 'List View');
  const offer = cards(page).filter({ hasText: 'Spring sale' });
  await expect(offer).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Wednesday mar 11')).toBeInViewport({ ratio: 1 });
  await expect(offer).toContainText('Mar 11 - Mar 20Ten percent off');
  await expect(page.getByText('Day 10')).not.toBeInViewport();

  await offer.hover();
  const place = async () => Math.round((await offer.boundingBox())?.y ?? 0);
  const before = await place();
  const changed = posts.map(post => ({ ...post, excerpt: post.excerpt && 'Twenty percent off' }));
  seedOnly(service, [...changed, { text: 'By a colleague', scheduled_at: '2026-03-02T10:00:00Z' }]);
  await comeBack(page);
  await expect(offer).toContainText('Twenty percent off');
  await expect.poll(place).toBe(before);

  await page.mouse.wheel(0, 1500);
  await expect(offer).not.toBeInViewport();
  await button(page, 'Today').click();
  await expect(offer).toBeInViewport({ ratio: 1 });

  await chooseState(page, 'Draft');
  await cards(page).getByText('An idea').click();
  await expectRoute(page, 'DraftDetailsScreen', { post: { text: 'An idea' } });
});

test('a list gets what the home makes of a post, and keeps none that a colleague has deleted', async ({
  page,
  service,
  signIn,
}) => {
  const [first] = seedOnly(
    service,
    ['Fjord', 'Glacier'].map(text => ({ text, scheduled_at: '2026-03-12T10:00:00Z' })),
  );
  await signIn();
  await openPosts(page);
  await chooseState(page, 'Draft');
  await expect(page.getByText('You have no posts here!')).toBeVisible();
  await homeTab(page).click();
  for (const text of ['Fjord', 'Glacier']) {
    await page
      .getByTestId(/^overview /)
      .filter({ hasText: text })
      .click();
    await chooseRow(page, 'Switch to Draft');
    await answer(page, 'Yes');
    await postClosed(page);
  }
  await tab(page, 'My posts').click();
  await expect(cards(page)).toHaveCount(2);

  const { posts } = seededWorkspace(service.db, 'main');
  posts.splice(posts.indexOf(first!), 1);
  await cards(page).filter({ hasText: 'Fjord' }).click();
  await expect(banner(page, 'not found')).toBeVisible();
  await expect(cards(page)).toHaveText([/Glacier/]);
});

test('filters narrow the posts, and outlast a restart with the view and the timeslot switch', async ({
  page,
  service,
  signIn,
}) => {
  const [label] = seededWorkspace(service.db, 'main').labels;
  const author = seededUser(service.db, 'admin');
  const wanted = { state: 'scheduled_pending', type: 'poll', author } as const;
  const changes: Partial<PostRow>[] = [
    { labels: [label!] },
    {},
    { state: 'scheduled' },
    { type: 'status' },
    { author: seededUser(service.db, 'demo') },
  ];
  seedOnly(
    service,
    changes.map(change => ({ scheduled_at: '2026-03-12T10:00:00Z', ...wanted, ...change })),
  );
  const expectPosts = (count: string) => expectCells(page, `Thursday, 12 March 2026, 11:00 AM, ${count}`);
  const marks = page.getByRole('button', { name: /Suggested time$/ });
  // The label has come into being with its post: the launch did not load it yet.
  service.always('GET /api/v1/labels', { answer: { data: [] } });
  await signIn();
  await openPosts(page);
  await chooseView(page, 'Weekly');
  // The accounts take no press while the posts load.
  await expectPosts('5 posts');
  await account(page, accounts.facebook).click();
  await expect(marks).not.toHaveCount(0);

  await button(page, 'Filter Posts').click();
  await radio(page, 'Failed').click();
  await radio(page, 'Failed').click();
  await expect(radio(page, 'All')).toBeChecked();
  await button(page, 'Scheduled').click();
  await radio(page, 'Pending Approval').click();
  await expect(button(page, 'Scheduled (Pending Approval)')).toBeVisible();
  await button(page, 'Post type (All types)').click();
  await radio(page, 'Poll').click();
  await button(page, 'Members (All members)').click();
  await radio(page, author.name).click();
  await page.getByRole('switch').click();
  await button(page, 'Apply').click();
  await expectPosts('2 posts');
  await expect(marks).toHaveCount(0);
  await button(page, 'Labels').click();
  const chip = page.getByRole('checkbox', { name: label!.name });
  await chip.click();
  await expectPosts('1 post');
  const otherLabels = page.waitForResponse(/labels\/post/);
  await button(page, 'Next week').click();
  await otherLabels;
  await chip.click();
  await expect(button(page, 'Labels')).toHaveCount(0);
  await button(page, 'Previous week').click();
  await expectPosts('2 posts');

  await page.reload();
  await openPosts(page);
  await expectPosts('2 posts');
  await page.getByRole('button', { name: `Poll / ${author.name}` }).click();
  await page.getByRole('menuitem', { name: 'See all filters' }).click();
  await expect(page.getByRole('switch')).not.toBeChecked();
  await button(page, 'Reset to defaults').click();
  await expectPosts('5 posts');

  await page.getByRole('searchbox').fill('Only one post says this');
  await openRoute(page, 'PostsTab', { applyFilter: { name: 'posts.pending_approval', state: 'scheduled_pending' } });
  await expectPosts('4 posts');
  await expectRoute(page, 'PostsTab', { applyFilter: null });
});

test('accounts that could not be loaded are asked for again from their place', async ({ page, service, signIn }) => {
  const recover = service.always('GET /api/v1/accounts', { status: 500 });
  await signIn();
  await openPosts(page);
  recover();
  await button(page, 'Try again').click();
  await expect(account(page, accounts.facebook)).toBeVisible();
});
