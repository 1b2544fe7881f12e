import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, AppStore, RootState } from './store/types';

export type { AppDispatch, AppThunk, RootState } from './store/types';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
/** For modules without React that follow the store. */
export const useAppStore = useStore.withTypes<AppStore>();
