import { createContext, use, type ReactNode } from 'react';

const FrontRouteContext = createContext<string | undefined>(undefined);

interface Navigator {
  state: { index: number; routes: readonly { key: string }[] };
  children: ReactNode;
}

/** Belongs in each navigator's `layout`. */
export function FrontRoute({ state, children }: Navigator) {
  return <FrontRouteContext value={state.routes[state.index]?.key}>{children}</FrontRouteContext>;
}

/**
 * Whether the route is the one that its own navigator shows, even if something covers that navigator. The library's
 * `useNavigationState` misses the change when `navigate` reaches the route through an outer one.
 */
export const useIsInFront = (routeKey: string) => use(FrontRouteContext) === routeKey;
