import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import path from 'node:path';

import type { Service } from '../../service';
import { drawPicture } from '../../service/pictures';
import { expect } from '../support';
import { onPage, openForEdit, send, watchPosts } from '../support/composer';
import { button } from '../support/locators';

export const photo = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: drawPicture('landscape', name, 400, 400),
});

export const video = () => ({
  name: 'fjord.mp4',
  mimeType: 'video/mp4',
  buffer: readFileSync(path.join(__dirname, '../../service/static/clips/fjord.mp4')),
});

/** Through the picker that the named control opens. */
export async function pick(page: Page, control: string, ...files: ReturnType<typeof photo>[]) {
  const dialog = page.waitForEvent('filechooser');
  await button(page, control).click();
  await button(page, 'Files').click();
  await (await dialog).setFiles(files);
}

/** The name ends with a description of the picture, if there is one. */
export const optionsOf = (page: Page, number: number) =>
  page.getByRole('button', { name: new RegExp(`^Options: Media ${number}\\b`) }).and(onPage(page));

export async function addMedia(page: Page, ...files: ReturnType<typeof photo>[]) {
  await pick(page, 'Media', ...files);
  for (let number = 1; number <= files.length; number++) await optionsOf(page, number).waitFor();
}

export async function tileOption(page: Page, number: number, name: string) {
  await optionsOf(page, number).click();
  await button(page, name).click();
}

export const box = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
export const kind = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).and(onPage(page));
export const dialog = (page: Page) => page.getByRole('dialog');

export async function save(page: Page) {
  await dialog(page).getByRole('button', { name: 'Save' }).click();
  await expect(dialog(page)).toHaveCount(0);
}

/** Gives the posts that the service has made of it. */
export async function sendAs(page: Page, service: Service, method: string) {
  const posts = watchPosts(service);
  await send(page, method);
  if (method === 'Draft') await button(page, 'No').click();
  await expect.poll(posts).not.toEqual([]);
  return posts();
}

/** In a fresh app, so that nothing can come from the composer that wrote the post. */
export async function reopen(page: Page, service: Service, post: { id: number } | undefined) {
  await page.reload();
  await button(page, 'Create post').waitFor();
  await openForEdit(page, service, post!.id);
}
