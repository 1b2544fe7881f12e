import { createSelector } from '@reduxjs/toolkit';
import { getCurrentWorkspace } from '@/core/selectors';
import type { RootState } from '@/core/store/types';
import type { TrendingCategory, TrendingTopic } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';

/** Empty while there are no categories. */
export interface TrendingChoice {
  category?: TrendingTopic;
  subcategories?: TrendingTopic[];
}

export const allOf = (entry: TrendingCategory | undefined): TrendingChoice => ({
  category: entry?.category,
  subcategories: entry?.sub_categories,
});

/** The category of the workspace's industry, or else the first: the industry is a text in the founder's language. */
export const getDefaultTrendingChoice = createSelector(
  (state: RootState) => state.explore.trendingPostFilters,
  (state: RootState) => getCurrentWorkspace(state)?.industry,
  (entries, industry) =>
    allOf(
      entries?.find(({ category }) => sameId(category.id, industry)) ??
        entries?.find(({ category }) => category.name === industry) ??
        entries?.[0],
    ),
);
