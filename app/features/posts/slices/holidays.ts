import { sliceReducer } from '@/core/store/sliceReducer';
import type { Holiday } from '@/foundation/records';

export interface HolidaysState {
  holidays?: Holiday[];
}

const initialState: HolidaysState = {};

export const holidaysReducer = sliceReducer(initialState);
