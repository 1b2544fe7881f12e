import { CommonActions } from '@react-navigation/native';
import { openAuthSession } from '@/device/authSession';
import { settings } from '@/device/settings';
import { navigationRef } from '@/kit';
import type { AppBridge } from './appBridge.types';
import { store } from './store';

/** Call it only if there is a `testBridge()`: all other builds leave this file out. */
export function offerAppToTests() {
  globalThis.appBridge = {
    navigate: (name, params) => navigationRef.dispatch(CommonActions.navigate(name, params)),
    currentRoute: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
    openRoutes: () => navigationRef.getRootState()?.routes.map(route => route.name) ?? [],
    dispatch: action => void store.dispatch(action),
    openAuthSession: (kind, url, accountId) =>
      openAuthSession({ kind, accountId }, url, `${settings.DEEP_LINKING}://${kind}`),
  } satisfies AppBridge;
}
