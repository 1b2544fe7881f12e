import type { Holiday } from '@/core/records';
import { sliceReducer } from '@/core/store/sliceReducer';

export interface HolidaysState {
  holidays?: Holiday[];
}

const initialState: HolidaysState = {};

export const holidaysReducer = sliceReducer(initialState);
