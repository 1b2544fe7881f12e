import type { Locator, Page } from '@playwright/test';

import type { Service } from '../../service';
import { expect } from '../support';
import { banner, button, field } from '../support/locators';

export const accounts = {
  facebook: 'Northlight Travel, Facebook',
  twitter: 'Northlight ✈️',
};

/** Opens the composer with these accounts selected, and gives its field with the focus. */
export async function compose(page: Page, ...selected: string[]) {
  await button(page, 'Create post').click();
  for (const name of selected) await page.getByRole('checkbox', { name }).click();
  const editor = field(page, 'Text');
  await editor.click();
  return editor;
}

export const suggestions = (page: Page) => page.getByRole('group', { name: 'Suggestions' });

/** What is coloured, as "ink text" in the order of the text. */
export const colours = (page: Page) =>
  page.evaluate(() =>
    [...CSS.highlights]
      .flatMap(([name, ranges]) => [...ranges].map(range => ({ ink: name.split('-').at(-1), range })))
      .sort((one, other) => one.range.startOffset - other.range.startOffset)
      .map(({ ink, range }) => `${ink} ${range.startContainer.textContent?.slice(range.startOffset, range.endOffset)}`),
  );

export const selection = (editor: Locator) =>
  editor.evaluate((area: HTMLTextAreaElement) => [area.selectionStart, area.selectionEnd]);

export const select = (editor: Locator, start: number, end = start) =>
  editor.evaluate((area: HTMLTextAreaElement, range) => area.setSelectionRange(range.start, range.end), { start, end });

/** The edited version's text with its markup, as sent to the AI. The request is made to fail, and changes nothing. */
export async function storedText(page: Page, service: Service) {
  service.next('PUT /api/v1/ai/text', { status: 500, errors: ['No completion'] });
  await button(page, 'AI Assist').click();
  await button(page, 'Complete text').click();
  await expect(banner(page, 'No completion')).toBeVisible();
  return (service.requests('PUT /api/v1/ai/text').at(-1)?.body as { prompt: string } | undefined)?.prompt;
}
