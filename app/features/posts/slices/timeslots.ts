import type { Id, Timeslot } from '@/core/records';
import { sliceReducer } from '@/core/store/sliceReducer';

export interface TimeslotsState {
  /** By account. */
  timeslots?: Record<Id, Timeslot[]>;
  getTimeslotsLoading?: boolean;
}

const initialState: TimeslotsState = {};

export const timeslotsReducer = sliceReducer(initialState);
