import type { Locator, Page } from '@playwright/test';

import type { Service } from '../../service';
import { expect, seededWorkspace } from '../support';
import { account, editor, onPage, pastePictures } from '../support/composer';
import { button } from '../support/locators';

/** What lies under a sheet or a screen is out of reach, but has its role all the same. */
export const front = (page: Page, name: string) => button(page, name).and(onPage(page));

export const switchTo = (page: Page, name: string) => account(page, name).and(onPage(page)).click();

/** From the toolbar, or from the sheet behind "Add" where it has no room there. */
export async function openOption(page: Page, name: string) {
  await front(page, 'Add').click({ trial: true });
  if (!(await front(page, name).isVisible())) await front(page, 'Add').click();
  await front(page, name).click();
}

export async function writeWithPicture(page: Page, text: string) {
  await editor(page).fill(text);
  await pastePictures(page, 'fjord.png');
  await expect(front(page, 'Options: Media 1')).toBeVisible();
}

export const fieldsOf = (page: Page, name: string) =>
  page.getByRole('group', { name: new RegExp(`^${name.replaceAll('.', '\\.')},`) });

export const dropdown = (within: Page | Locator, label: string) => within.getByRole('button', { name: `${label}:` });

export async function pick(field: Locator, row: string) {
  await field.click();
  await field.page().getByRole('menuitemradio', { name: row, exact: true }).click();
}

export const pickUnit = (within: Page | Locator, unit: string) => pick(dropdown(within, 'Select time unit'), unit);

export async function pickDay(field: Locator, day: number) {
  const picker = field.page().getByRole('dialog');
  await field.click();
  await picker.getByText(String(day), { exact: true }).first().click();
  await button(field.page(), 'Confirm').click();
  await expect(picker).toBeHidden();
}

export const accountNamed = ({ db }: Service, name: string) =>
  seededWorkspace(db, 'main').accounts.find(entry => entry.name === name)!;

export const lastBody = (service: Service, route: Parameters<Service['requests']>[0]) =>
  service.requests(route).at(-1)?.body;
