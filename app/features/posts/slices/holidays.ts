import { GET_HOLIDAYS } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Holiday } from '@/foundation/records';
import type { getHolidays } from '../actions';

interface HolidaysState {
  holidays?: Holiday[];
}

const initialState: HolidaysState = {};

export const holidaysReducer = sliceReducer(initialState, on => {
  on.success<typeof getHolidays>(GET_HOLIDAYS, (state, { data }) => {
    state.holidays = [...data];
  });
});
