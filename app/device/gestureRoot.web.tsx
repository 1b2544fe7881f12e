import type { ReactNode } from 'react';

/** The browser's gestures need no root. Without one, the start doesn't load the library. */
export function GestureRoot({ children }: { children: ReactNode }) {
  return <>{children}</>;
}
