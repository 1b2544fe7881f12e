import type { Members } from '@/foundation/records';
import { analyticsFilters, type AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import type { AnalyticsTab } from '@/foundation/tables/tabs';
import { analyticsDefaultSortByFilters } from './sorting';

/** Marks the entry that equals the earlier choice in `field`, or the first when that choice is gone. */
function keepChoice<Entry extends { selected?: boolean }>(
  entries: readonly Entry[],
  earlier: readonly Entry[] | undefined,
  field: keyof Entry,
): Entry[] {
  const choice = earlier?.find(entry => entry.selected);
  const position = choice ? entries.findIndex(entry => entry[field] === choice[field]) : 0;
  return entries.map((entry, index) => ({ ...entry, selected: index === Math.max(position, 0) }));
}

/** The filters for the workspace's people as they are now, with one entry of each group selected. */
export function analyticsInitialFilters(
  members: Members | null | undefined,
  current: AnalyticsFilters | undefined,
): AnalyticsFilters {
  const people = members?.owner ? [members.owner, ...members.members.map(({ user }) => user)] : [];
  const byPerson = people.map(({ id, name, email }) => ({ name: name || email, state: id }));
  return {
    timeRange: keepChoice(analyticsFilters.timeRange, current?.timeRange, 'name'),
    postType: keepChoice(analyticsFilters.postType, current?.postType, 'state'),
    members: keepChoice(analyticsFilters.members.concat(byPerson), current?.members, 'state'),
  };
}

/** What a tab can be sorted by. `fields` are those of its first row, and empty while it has none. */
export function generateSortByFilters(tab: AnalyticsTab, fields: readonly string[]): readonly string[] | undefined {
  if (tab === 'campaigns') return undefined;
  if (fields.length === 0) return analyticsDefaultSortByFilters[tab];
  return tab === 'postInsights' ? ['postType', ...fields] : fields;
}
