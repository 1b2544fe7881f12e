import type { Action } from '@reduxjs/toolkit';
import type { AppThunk } from '@/core/hooks';
import { navigate } from '@/kit';
import { vacateComposer } from './leaving/vacateComposer';

/** Opens the composer with what these actions put into it, unless the user keeps the post that is open there. */
export const openComposer =
  (...fill: Action[]): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!(await dispatch(vacateComposer()))) return;
    fill.forEach(action => dispatch(action));
    navigate('NewPostNavigation');
  };
