import { type AnalyticsFilters, timeFrames } from '@/foundation/tables/analyticsFilters';
import type { TextKey, Translate } from '@/i18n';

interface Entry {
  selected?: boolean;
}

/** The first entry stands in where none is marked. */
export const selectedOf = <Choice extends Entry>(entries: readonly Choice[]) =>
  entries.find(({ selected }) => selected) ?? entries[0];

export const withSelected = <Choice extends Entry>(entries: readonly Choice[], index: number): Choice[] =>
  entries.map((entry, place) => ({ ...entry, selected: place === index }));

export const isCustomRange = ({ timeRange }: AnalyticsFilters) =>
  selectedOf(timeRange)?.name === timeFrames.customRange;

export const withTimeRange = (filters: AnalyticsFilters, name: string): AnalyticsFilters => ({
  ...filters,
  timeRange: filters.timeRange.map(entry => ({ ...entry, selected: entry.name === name })),
});

/** A person's name shows as it is. The entry for all members has no state, and is named by a text key. */
export const memberName = (translate: Translate, member: AnalyticsFilters['members'][number] | undefined) =>
  member?.state ? member.name : translate(member?.name as TextKey | undefined);
