import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { AppRoutes } from '@/shell/types';
import type { RouteName } from './types';

export const navigationRef = createNavigationContainerRef<AppRoutes>();

type Target = {
  [Name in RouteName]: undefined extends AppRoutes[Name]
    ? [name: Name, params?: AppRoutes[Name]]
    : [name: Name, params: AppRoutes[Name]];
}[RouteName];

/** For code outside screens. Before the container has mounted it does nothing. */
export function navigate(...[name, params]: Target) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
}

/** Like `navigate`, but always opens a new instance on top. */
export function pushRoute(...[name, params]: Target) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
}
