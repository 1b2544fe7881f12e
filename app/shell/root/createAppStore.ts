import { configureStore } from '@reduxjs/toolkit';
import { crashReportMiddleware } from '@/core/crashReports';
import { apiMiddleware } from '@/core/request/apiMiddleware';
import { RefreshTokenManager } from '@/core/request/RefreshTokenManager';
import { Traces } from '@/core/request/Traces';
import { persist } from '@/core/store/persistence';
import { sessionMiddleware } from '@/core/store/sessionMiddleware';
import type { AppStore, ThunkServices } from '@/core/store/types';
import { waitingTextMiddleware } from '@/features/text-editor/editor/waitingText';
import { keptPostMiddleware } from '@/features/composer-state/keptPost';
import { uploadsMiddleware } from '@/features/composer-state/uploadsMiddleware';
import { rootReducer } from './rootReducer';

export function createAppStore() {
  const services: ThunkServices = { refreshTokenManager: new RefreshTokenManager(() => store), traces: new Traces() };
  const store = configureStore({
    reducer: rootReducer,
    // Actions carry passwords and tokens, which no browser extension is to read.
    devTools: false,
    middleware: defaults =>
      // The two checks walk the whole state after every action, which thousands of posts make too slow to work with.
      defaults({ thunk: { extraArgument: services }, immutableCheck: false, serializableCheck: false }).concat(
        apiMiddleware(services),
        crashReportMiddleware,
        sessionMiddleware,
        waitingTextMiddleware,
        keptPostMiddleware,
        uploadsMiddleware,
      ),
  }) as AppStore;
  return { store, persistor: persist(store) };
}
