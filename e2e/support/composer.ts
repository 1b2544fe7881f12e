import { expect, type Page } from '@playwright/test';

import type { Service } from '../../service';
import { drawPicture } from '../../service/pictures';
import { seededWorkspace } from '../../service/seed/workspaces';
import { showPost } from '../../service/state/show';
import { dispatch, openRoute } from './bridge';
import { button } from './locators';

/** Accounts of the demo user's workspace. */
export const accounts = {
  facebook: 'Northlight Travel',
  instagram: 'northlight.travel',
  twitter: 'Northlight ✈️',
  linkedin: 'Northlight Travel GmbH',
  threads: 'northlight.daily',
  bluesky: 'northlight.example.com',
  mastodon: 'Northlight Fediverse',
  google: 'Northlight Store Berlin-Mitte',
  youtube: 'Northlight Films',
  tiktok: 'northlight.clips',
  secondPage: 'Northlight Outfitters',
  secondShop: 'northlight.gear',
  plainX: 'Maya on the road',
};

export const account = (page: Page, name: string) =>
  page.getByRole('checkbox', { name: new RegExp(`^${name.replaceAll('.', '\\.')},`) });

/** By the network after its name. Not by its picture: one that fails to load gives way to initials. */
const anyAccount = (page: Page) => page.getByRole('checkbox', { name: /, [A-Z]/ });

/** What lies on the pages beside the current one is out of reach, but has its role all the same. */
export const onPage = (page: Page) => page.locator(':not([inert], [inert] *)');

export const editor = (page: Page) => page.getByRole('textbox', { name: 'Text', exact: true }).and(onPage(page));

export async function choose(page: Page, ...names: string[]) {
  for (const name of names) {
    // The strip draws the far accounts only when it is scrolled.
    await expect(async () => {
      await anyAccount(page).last().scrollIntoViewIfNeeded();
      await expect(account(page, name)).toBeAttached({ timeout: 100 });
    }).toPass();
    await account(page, name).click();
  }
}

export async function openComposer(page: Page, ...names: string[]) {
  await button(page, 'Create post').click();
  await editor(page).waitFor();
  await choose(page, ...names);
}

export const customize = (page: Page) => page.getByRole('checkbox', { name: 'Customize' }).click();

export async function turnTo(page: Page, network: string) {
  await page.getByRole('tab', { name: new RegExp(`^${network}`) }).click();
  await expect(editor(page)).toBeInViewport({ ratio: 1 });
}

/** "Next", and then one of the ways to send the post. */
export async function send(page: Page, method: string) {
  await button(page, 'Next').click();
  await button(page, method).click();
}

/** Into the current page's text. */
export function pastePictures(page: Page, ...names: string[]) {
  const files = names.map(name => ({ name, bytes: [...drawPicture('landscape', name, 400, 400)] }));
  return editor(page).evaluate((field, pictures) => {
    const clipboardData = new DataTransfer();
    for (const { name, bytes } of pictures) {
      const type = name.endsWith('.gif') ? 'image/gif' : 'image/png';
      clipboardData.items.add(new File([new Uint8Array(bytes)], name, { type }));
    }
    field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  }, files);
}

/** Gives the function that lists the posts made from now on, each with its account's name. */
export function watchPosts({ db }: Service) {
  const workspace = seededWorkspace(db, 'main');
  const seeded = new Set(workspace.posts);
  return () =>
    workspace.posts
      .filter(post => !seeded.has(post))
      .map(post => ({ ...showPost(post), to: workspace.accounts.find(({ id }) => id === post.account_id)?.name }));
}

/** Opens the composer as the details of a post do. */
export async function openForEdit(page: Page, { db }: Service, postId: number) {
  const { posts, accounts: all } = seededWorkspace(db, 'main');
  const post = showPost(posts.find(({ id }) => id === postId)!);
  await dispatch(page, 'PREPARE_EDIT_POST', { post, accounts: all });
  await openRoute(page, 'NewPostNavigation');
}
