import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import { latestNewsDefaultFilters } from './newsFilters';

export const getDefaultNewsFilters = createSelector(
  (state: RootState) => state.users.userProfile?.settings.timezone,
  timeZone => latestNewsDefaultFilters(timeZone),
);

export const getLatestNewsFilters = (state: RootState) =>
  state.explore.latestNewsFilters ?? getDefaultNewsFilters(state);
