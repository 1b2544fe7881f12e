// Where the focus of keyboard and screen reader goes as overlays and routes open and close. Phones need little of it.
import { AccessibilityInfo, Keyboard, type HostInstance, type View } from 'react-native';
import { lastPressed } from '../base/lastPressed';

type Undo = () => void;
const nothing: Undo = () => {};

/** Call before an overlay opens. The result hands the focus back to the control that had it. */
export function rememberFocus(): Undo {
  const opener = lastPressed.current;
  return () => {
    // The control that was pressed in the overlay is gone with it, so whatever opens next must return to the opener.
    lastPressed.current = opener;
    if (opener) moveFocusInto(opener);
  };
}

/** True while the focus is handed back, so that a field's `onFocus` can tell it from a user who enters the field. */
export function isFocusReturning(): boolean {
  return false;
}

/** Otherwise typing would go on into a field beneath the overlay. */
export function dismissKeyboard(): void {
  Keyboard.dismiss();
}

export function moveFocusInto(view: HostInstance): Undo {
  const frame = requestAnimationFrame(() => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'));
  return () => cancelAnimationFrame(frame);
}

/** Phones don't tell where the screen reader's focus is. It was on the control that was pressed last. */
export function focusedControl(): View | null {
  return (lastPressed.current ?? null) as View | null;
}

/**
 * Gives the focus to the first of `views` that can be reached, unless something within reach has it. On a phone only to
 * the control that had it before: a screen that opens begins at its title (`useReadFirst`).
 */
export function catchFocus([opener]: (View | null)[]): Undo {
  // After the next frame, when what lies beneath can be reached again.
  return opener ? moveFocusInto(opener) : nothing;
}

/** Properties that put a view out of reach of keyboard and screen reader. */
export function outOfReach(isOut: boolean): object {
  return { 'aria-hidden': isOut };
}

export function onEscape(_handler: () => void): Undo {
  return nothing;
}

/** Keeps Tab within what can be reached. */
export function trapTab(): Undo {
  return nothing;
}

/** Lets the arrow keys walk a menu, and Tab leave it. */
export function walkMenu(_menu: View, _onLeave: () => void): Undo {
  return nothing;
}
