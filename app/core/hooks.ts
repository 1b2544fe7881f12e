import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './store/types';

export type { AppDispatch, AppThunk, RootState } from './store/types';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
