import { CommonActions } from '@react-navigation/native';
import { testBridge } from '@/device/testBridge';
import { navigationRef } from '@/foundation/kit';
import type { NavigationBridge } from './testBridge.types';

/** Only where the device has its bridge: in a browser build that is not for production. */
export function offerNavigationToTests() {
  if (!testBridge()) return;
  globalThis.navigationBridge = {
    navigate: (name, params) => navigationRef.dispatch(CommonActions.navigate(name, params)),
    currentRoute: () => navigationRef.getCurrentRoute(),
    openRoutes: () => navigationRef.getRootState()?.routes.map(route => route.name) ?? [],
  } satisfies NavigationBridge;
}
