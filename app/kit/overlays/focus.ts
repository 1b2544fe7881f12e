// Where the screen reader's and the keyboard's focus goes as overlays and routes open and close. Mostly the browser's.
import { AccessibilityInfo, Keyboard, type View } from 'react-native';
import { lastPressed } from '../base/lastPressed';

type Undo = () => void;
const nothing: Undo = () => {};

/** Call before an overlay opens. The result hands the focus back to the control that had it. */
export function rememberFocus(): Undo {
  const opener = lastPressed.current;
  return () => {
    // After the next frame, when what lies beneath can be reached again.
    requestAnimationFrame(() => opener && AccessibilityInfo.sendAccessibilityEvent(opener, 'focus'));
  };
}

/** Tells a field's `onFocus` that the focus was handed back, and that the user did not come by themselves. */
export function isFocusReturning(): boolean {
  return false;
}

/** Else typing would go on into a field beneath the overlay. */
export function dismissKeyboard(): void {
  Keyboard.dismiss();
}

export function moveFocusInto(view: View): Undo {
  const frame = requestAnimationFrame(() => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'));
  return () => cancelAnimationFrame(frame);
}

export function focusedControl(): View | null {
  return null;
}

/** Gives the focus to the first of `views` that can be reached, unless something within reach has it. */
export function catchFocus(_views: (View | null)[]): Undo {
  return nothing;
}

/** Properties that put a view out of reach of keyboard and screen reader. */
export function outOfReach(isOut: boolean): object {
  return { 'aria-hidden': isOut };
}

export function onEscape(_handler: () => void): Undo {
  return nothing;
}

/** Lets Tab go round in what can be reached. */
export function trapTab(): Undo {
  return nothing;
}

/** Lets the arrow keys walk a menu, and Tab leave it. */
export function walkMenu(_menu: View, _onLeave: () => void): Undo {
  return nothing;
}
