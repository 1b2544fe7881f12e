import { freeze } from '@reduxjs/toolkit';
import { GET_TIMESLOTS } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Id, Timeslot } from '@/foundation/records';
import type { getTimeslots } from '../actions';

interface TimeslotsState {
  /** By account. */
  timeslots?: Record<Id, Timeslot[]>;
  getTimeslotsLoading?: boolean;
}

const initialState: TimeslotsState = {};

export const timeslotsReducer = sliceReducer(initialState, on => {
  on.loading('getTimeslotsLoading', GET_TIMESLOTS);
  on.success<typeof getTimeslots>(GET_TIMESLOTS, (state, { data }) => {
    state.timeslots = freeze(data);
  });
});
