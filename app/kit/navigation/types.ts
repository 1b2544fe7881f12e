import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n';
import type { AppRoutes } from '@/shell/types';

export type RouteName = keyof AppRoutes;

/** The properties of a route's screen. */
export interface RouteProps<Name extends RouteName> {
  route: RouteProp<AppRoutes, Name>;
  navigation: StackNavigationProp<AppRoutes, Name>;
}

export type ScreenComponent<Props> = (props: Props) => ReactNode;

export interface RouteEntry<Props = never, Params = object | undefined> {
  screen: ScreenComponent<Props>;
  /** Without one the route has no header. Empty: a header whose title the screen may set. */
  title?: TextKey | '';
  header?: 'primaryHeader' | 'secondaryHeader';
  options?: StackNavigationOptions;
  initialParams?: Params;
}

/** The routes of one stack. The first is the one that it starts with. */
export type RouteTable<Routes> = {
  [Name in keyof Routes]: Name extends RouteName ? RouteEntry<RouteProps<Name>, Routes[Name]> : never;
};
