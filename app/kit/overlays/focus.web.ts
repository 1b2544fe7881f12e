import type { HostInstance, View } from 'react-native';

type Undo = () => void;

const FRAMES_TO_TRY = 30;
const OPENERS_KEPT = 4;

/** In the browser, the reference to a view is its element. */
const elementOf = (view: HostInstance) => view as unknown as HTMLElement;

const isReachable = (element: Element) =>
  element.getClientRects().length > 0 &&
  getComputedStyle(element).visibility === 'visible' &&
  !element.closest('[inert]');

const tabStops = (root: ParentNode) =>
  [...root.querySelectorAll<HTMLElement>('a[href], button, input, select, textarea, iframe, [tabindex]')].filter(
    element => element.tabIndex >= 0 && !element.matches(':disabled') && isReachable(element),
  );

// With capture: a text field lets no key event bubble.
function onKey(handler: (event: KeyboardEvent) => void): Undo {
  document.addEventListener('keydown', handler, true);
  return () => document.removeEventListener('keydown', handler, true);
}

// More than the last one: a row of a sheet that opens a pop-up is gone when the pop-up closes.
let openers: HTMLElement[] = [];
let isReturning = false;

export function rememberFocus(): Undo {
  const { activeElement, body } = document;
  if (activeElement instanceof HTMLElement && activeElement !== body) {
    openers = [activeElement, ...openers].slice(0, OPENERS_KEPT);
  }
  const candidates = openers;

  const handBack = () => {
    const current = document.activeElement;
    if (current && current !== body && isReachable(current)) return;
    isReturning = true;
    candidates.find(isReachable)?.focus({ preventScroll: true });
    isReturning = false;
  };
  // After the host has drawn the change, when what lies beneath can be reached again.
  return () => queueMicrotask(handBack);
}

export function isFocusReturning(): boolean {
  return isReturning;
}

/** The browser closes its keyboard when the field loses the focus. */
export function dismissKeyboard(): void {}

export function moveFocusInto(view: HostInstance): Undo {
  const element = elementOf(view);
  let frame = 0;
  // A sheet takes no focus before its first layout.
  const attempt = (triesLeft: number) => {
    if (element.contains(document.activeElement)) return;
    element.focus({ preventScroll: true });
    if (document.activeElement !== element && triesLeft > 0)
      frame = requestAnimationFrame(() => attempt(triesLeft - 1));
  };
  attempt(FRAMES_TO_TRY);
  return () => cancelAnimationFrame(frame);
}

export function focusedControl(): View | null {
  const { activeElement, body } = document;
  return activeElement === body ? null : (activeElement as unknown as View | null);
}

// The header of a covered screen isn't inert, only hidden from screen readers.
const canHoldFocus = (view: View | null): view is View =>
  view !== null && isReachable(elementOf(view)) && !elementOf(view).closest('[aria-hidden=true]');

export function catchFocus(views: (View | null)[]): Undo {
  let frame = 0;
  // A screen that was covered shows again only once its transition has begun.
  const attempt = (triesLeft: number) => {
    frame = requestAnimationFrame(() => {
      isReturning = true;
      for (const view of views) {
        if (!canHoldFocus(focusedControl()) && canHoldFocus(view)) elementOf(view).focus({ preventScroll: true });
      }
      isReturning = false;
      if (!canHoldFocus(focusedControl()) && triesLeft > 0) attempt(triesLeft - 1);
    });
  };
  attempt(FRAMES_TO_TRY);
  return () => cancelAnimationFrame(frame);
}

export function outOfReach(isOut: boolean): object {
  return { 'aria-hidden': isOut, inert: isOut };
}

export function onEscape(handler: () => void): Undo {
  return onKey(event => {
    if (event.key !== 'Escape' || event.isComposing) return;
    event.stopPropagation();
    if (!event.repeat) handler();
  });
}

export function trapTab(): Undo {
  return onKey(event => {
    if (event.key !== 'Tab') return;
    const stops = event.shiftKey ? tabStops(document).reverse() : tabStops(document);
    const onward = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
    if (stops.some(stop => (document.activeElement?.compareDocumentPosition(stop) ?? 0) & onward)) return;
    event.preventDefault();
    stops[0]?.focus();
  });
}

export function walkMenu(menu: View, onLeave: () => void): Undo {
  const element = elementOf(menu);
  return onKey(event => {
    if (event.key === 'Tab') {
      if (element.contains(document.activeElement)) event.preventDefault();
      onLeave();
    } else if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      event.preventDefault();
      const stops = tabStops(element);
      const index = stops.findIndex(stop => stop === document.activeElement);
      const next = stops[Math.max(0, index + (event.key === 'ArrowDown' ? 1 : -1))];
      next?.focus({ preventScroll: true });
      next?.scrollIntoView({ block: 'nearest' });
    }
  });
}
