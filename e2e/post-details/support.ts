import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import type { PostRow } from '../../service/state/db';
import { expect, seededWorkspace } from '../support';
import { tapPush } from '../support/bridge';
import { button } from '../support/locators';

export const workspaceOf = ({ db }: Service) => seededWorkspace(db, 'main');

/** The last seeded post that fits: the rare kinds stand at the end. */
export function seededPost(service: Service, fits: (post: PostRow) => unknown) {
  const post = workspaceOf(service).posts.findLast(fits);
  if (!post) throw new Error('The seed has no such post');
  return post;
}

/** A plain post of the owner on the Facebook page, unless `fields` say otherwise. */
export function addPost(service: Service, fields: Partial<PostRow> = {}) {
  const { posts, accounts, owner } = workspaceOf(service);
  const account = accounts.find(({ type }) => type === (fields.account_type ?? 'fb_page'));
  const post: PostRow = {
    id: service.db.nextId(),
    account_id: account?.id,
    account_type: account?.type,
    author: owner,
    state: 'scheduled',
    type: 'status',
    text: 'A day on the fjord',
    details: {},
    scheduled_at: new Date(service.db.now() + 2 * 86_400_000).toISOString(),
    post_link: fields.state === 'published' ? `${service.url}/network/facebook/1` : undefined,
    labels: [],
    notes: [],
    ...fields,
  };
  posts.push(post);
  return post;
}

export const noteField = (page: Page) => page.getByRole('textbox', { name: /^Leave a note/ });
export const dialog = (page: Page) => page.getByRole('dialog');
export const answer = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).click();

/** By its id, as a push message does. */
export async function openPost(page: Page, { id }: Pick<PostRow, 'id'>) {
  await page.getByRole('tab').first().waitFor();
  await tapPush(page, { type: 'post_note', postId: String(id) });
  await noteField(page).waitFor();
}

/** The post stays open until the service has answered, though a question may hide it from screen readers. */
export const postClosed = (page: Page) =>
  expect(page.getByRole('textbox', { name: /^Leave a note/, includeHidden: true })).toHaveCount(0);

export async function closePost(page: Page) {
  await button(page, 'Back').click();
  await postClosed(page);
}

export async function chooseRow(page: Page, name: string) {
  await button(page, 'More actions').click();
  await dialog(page).getByRole('button', { name, exact: true }).click();
}
