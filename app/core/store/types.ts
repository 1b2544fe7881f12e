import type { Action, Store } from '@reduxjs/toolkit';
import type { RootState } from '@/shell/root/rootReducer';
import type { RefreshTokenManager } from '../request/RefreshTokenManager';
import type { Traces } from '../request/Traces';
import type { RequestAction, ResultOf } from '../request/types';

export type { RootState };

export interface ThunkServices {
  refreshTokenManager: RefreshTokenManager;
  traces: Traces;
}

export type AppThunk<Outcome = void> = (
  dispatch: AppDispatch,
  getState: () => RootState,
  services: ThunkServices,
) => Outcome;

export interface AppDispatch {
  <Request extends RequestAction>(action: Request): Promise<ResultOf<Request>>;
  <Outcome>(thunk: AppThunk<Outcome>): Outcome;
  <Plain extends Action>(action: Plain): Plain;
}

/** The part of the store that a middleware is given. */
export interface StoreAccess {
  dispatch: AppDispatch;
  getState: () => RootState;
}

export type AppStore = StoreAccess & Store<RootState>;
