import { sliceReducer } from '@/core/store/sliceReducer';
import type { Id, Timeslot } from '@/foundation/records';

export interface TimeslotsState {
  /** By account. */
  timeslots?: Record<Id, Timeslot[]>;
  getTimeslotsLoading?: boolean;
}

const initialState: TimeslotsState = {};

export const timeslotsReducer = sliceReducer(initialState);
