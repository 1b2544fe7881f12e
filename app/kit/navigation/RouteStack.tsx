import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { isIOS } from '@/device/platform';
import { sharedStyles, useTheme } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { useReducedMotion } from '../base/useReducedMotion';
import { FrontRoute } from './frontRoute';
import { headerStyles } from './headerStyles';
import { PressShield } from './PressShield';
import { RouteFocus } from './RouteFocus';
import { RouteHeader } from './RouteHeader';
import { ScreenBoundary } from './ScreenBoundary';
import { fromTheSide, withoutMotion } from './transitions';
import type { RouteEntry, RouteName } from './types';

const Stack = createStackNavigator<ParamListBase>();

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>;

/** `navigate` goes back to a route that is open already, so that there is never a second composer. `push` doesn't. */
const returningToOpenRoutes = <Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});

interface Props<Name extends RouteName> {
  routes: Partial<Record<Name, RouteEntry>>;
  initialRouteName?: NoInfer<Name>;
  /** When a route's key changes, the route closes, even if its screen objects to being left. */
  navigationKeyOf?: (name: string) => string | undefined;
}

/** Every stack of the app: the same headers, transitions and way back. */
export function RouteStack<Name extends RouteName>({ routes, initialRouteName, navigationKeyOf }: Props<Name>) {
  const colors = useTheme();
  const { translate } = useTranslation();
  const isStill = useReducedMotion();

  const optionsOf = ({ title, header = 'primaryHeader', options }: RouteEntry): StackNavigationOptions => ({
    ...headerStyles[header](colors),
    ...fromTheSide,
    header: props => <RouteHeader {...props} />,
    headerShown: title !== undefined,
    title: title ? translate(title) : '',
    // Without it the browser scrolls the whole page, header and all.
    cardStyle: sharedStyles.fill,
    // The library lets the header's colour win over `headerTransparent`.
    ...(options?.headerTransparent && { headerStyle: undefined }),
    ...options,
    ...(isStill && withoutMotion),
  });

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      UNSTABLE_router={returningToOpenRoutes}
      screenLayout={({ route, children }) => (
        <RouteFocus routeKey={route.key}>
          <ScreenBoundary>{children}</ScreenBoundary>
        </RouteFocus>
      )}
      layout={({ state, children }) => (
        <FrontRoute state={state}>
          <View style={sharedStyles.fill}>
            {children}
            {(isIOS || !isStill) && <PressShield frontKey={state.routes[state.index]?.key} />}
          </View>
        </FrontRoute>
      )}
    >
      {Object.entries<RouteEntry>(routes as Record<Name, RouteEntry>).map(([name, entry]) => (
        <Stack.Screen
          key={name}
          name={name}
          navigationKey={navigationKeyOf?.(name)}
          // The table's type has checked each screen against its route.
          component={entry.screen as ComponentType}
          initialParams={entry.initialParams}
          options={optionsOf(entry)}
        />
      ))}
    </Stack.Navigator>
  );
}
