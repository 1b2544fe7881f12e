import type { ReactNode } from 'react';
import { observable } from '@/foundation/utils/observable';

export interface StackEntry {
  id: string;
  /** A layer (pop-up, sheet) shuts off all beneath it. A float (menu, tooltip) only lies on it. */
  kind: 'layer' | 'float';
  /** "closing": still seen, but takes no press. "covered": another route lies over the screen that opened it. */
  state: 'open' | 'closing' | 'covered';
  /** Takes Escape and the back button while nothing above does. */
  onBack?: () => void;
  /** Called when the store asks all sheets to close. */
  onHideAll?: () => void;
  node: ReactNode;
}

/** All that lies over the app, in the order of opening. Elements and callbacks, hence not in the store. */
export const stack = observable<readonly StackEntry[]>([]);

export function putOnStack(entry: StackEntry) {
  const entries = stack.get();
  const isKnown = entries.some(({ id }) => id === entry.id);
  stack.set(isKnown ? entries.map(known => (known.id === entry.id ? entry : known)) : [...entries, entry]);
}

export function takeOffStack(id: string) {
  stack.set(stack.get().filter(entry => entry.id !== id));
}
