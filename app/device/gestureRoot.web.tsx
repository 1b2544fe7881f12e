import type { ReactNode } from 'react';

/** The browser's gestures need no root, and the library stays out of the start. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return <>{children}</>;
}
