import type { RootState } from '@/core/store/types';
import { getDefaultTrendingChoice } from './trendingChoice';

const food = { category: { id: 'Food & Beverage', name: 'Lebensmittel und Getränke' }, sub_categories: [] };
const agency = { category: { id: 'Agency', name: 'Agentur' }, sub_categories: [] };

test.each([
  ['Food & Beverage', food],
  // Of a workspace that was founded in German.
  ['Lebensmittel und Getränke', food],
  ['Space travel', agency],
  [undefined, agency],
])('for the industry %s it begins with the fitting category, or the first', (industry, entry) => {
  const state = {
    auth: { workspaceId: 1 },
    workspaces: { workspaces: [{ id: 1, industry }] },
    explore: { trendingPostFilters: [agency, food] },
  } as unknown as RootState;
  expect(getDefaultTrendingChoice(state).category).toEqual(entry.category);
});
