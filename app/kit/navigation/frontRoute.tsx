import { createContext, use, type ReactNode } from 'react';

const FrontRouteContext = createContext<string | undefined>(undefined);

interface Navigator {
  state: { index: number; routes: readonly { key: string }[] };
  children: ReactNode;
}

/** Belongs into each navigator's `layout`. */
export function FrontRoute({ state, children }: Navigator) {
  return <FrontRouteContext value={state.routes[state.index]?.key}>{children}</FrontRouteContext>;
}

/**
 * Whether the route is the one that its own navigator shows, be that covered or not. The library's `useNavigationState`
 * misses the change when `navigate` reaches the route through an outer one.
 */
export const useIsInFront = (routeKey: string) => use(FrontRouteContext) === routeKey;
