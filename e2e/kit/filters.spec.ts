import { expect, test } from '../support';
import { button, tab } from '../support/locators';

test('groups fold on their own and say what is chosen; a radio in a head chooses without folding', async ({ page }) => {
  const radio = (name: string) => page.getByRole('radio', { name, exact: true });
  await page.goto('/?gallery=Filters');

  await tab(page, 'Comments').tap();
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Comments');

  await radio('Draft').tap();
  await expect(radio('Undated')).toBeHidden();
  await button(page, 'Draft (Dated)').tap();
  await radio('Undated').tap();
  await button(page, 'Sorting (Date | Descending)').tap();
  await radio('Reach').tap();
  await radio('Ascending').tap();
  await expect(page.getByRole('radio', { checked: true })).toHaveText(['Draft', 'Undated', 'Reach', 'Ascending']);

  await button(page, 'Post state').tap();
  await expect(radio('Draft')).toBeHidden();
  await button(page, 'Apply').tap();
  await expect(page.getByText('Undated / Reach / Ascending')).toBeVisible();
  await button(page, 'Reset to defaults').tap();
  await expect(button(page, 'Sorting (Date | Descending)')).toHaveAttribute('aria-expanded', 'true');
});
