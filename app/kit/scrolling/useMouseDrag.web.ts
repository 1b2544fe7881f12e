import { type RefObject, useEffect } from 'react';

export type Scrollable = RefObject<{ getScrollableNode(): unknown } | null>;

/** Less than this is a click with an unsteady hand. */
const SLOP = 6;
/** The share of a page that a drag has to cover to turn it. */
const TURN = 0.15;

/** What is dragged stays under the mouse, so the browser ends the drag with a click on it. */
function swallowClickAfterDrag({ clientX, clientY }: MouseEvent) {
  const released = new AbortController();
  const options = { capture: true, signal: released.signal };
  const swallow = (click: MouseEvent) => {
    if (Math.hypot(click.clientX - clientX, click.clientY - clientY) > SLOP) click.stopPropagation();
  };
  window.addEventListener('click', swallow, options);
  window.addEventListener('mouseup', () => setTimeout(() => released.abort()), options);
}

/** Properties for a view that is dragged itself, so that the strip or pager around it stays still. */
export const ownDrag: object = { dataSet: { ownDrag: true }, onMouseDown: swallowClickAfterDrag };
const hasOwnDrag = 'input, textarea, video, [data-own-drag]';

/** Presses that a scroller follows already: if a strip lies inside a pager, only the strip moves. */
const taken = new WeakSet<MouseEvent>();

function follow(scroller: HTMLElement, down: MouseEvent, paged: boolean, left: AbortSignal) {
  const start = scroller.scrollLeft;
  const released = new AbortController();
  const options = { capture: true, signal: released.signal };
  let isDragging = false;
  left.addEventListener('abort', () => released.abort(), { signal: released.signal });

  const move = ({ clientX, buttons }: MouseEvent) => {
    // In a busy browser, the mouse may move on to its next click before the `setTimeout` below has run.
    if (buttons === 0) return;
    isDragging ||= Math.abs(clientX - down.clientX) > SLOP;
    if (!isDragging) return;
    // Snapping would pull each step back to the page's edge. The next touch or turn of the wheel restores it.
    scroller.style.scrollSnapType = 'none';
    getSelection()?.removeAllRanges();
    scroller.scrollLeft = start + down.clientX - clientX;
  };

  const up = () => {
    // The click that follows at once must not press what the drag ended on.
    setTimeout(() => released.abort());
    if (!isDragging || !paged) return;
    const width = scroller.clientWidth;
    const moved = (scroller.scrollLeft - start) / width;
    const page = Math.round(start / width) + (Math.abs(moved) > TURN ? Math.sign(moved) : 0);
    // Not `scrollTo`: react-native-web has replaced it with a method of its own.
    scroller.scroll({ left: page * width, behavior: 'smooth' });
  };

  window.addEventListener('mousemove', move, options);
  window.addEventListener('mouseup', up, options);
  window.addEventListener('click', click => isDragging && click.stopPropagation(), options);
  window.addEventListener('dragstart', drag => drag.preventDefault(), options);
}

export function useMouseDrag(scrollable: Scrollable, { paged = false, enabled = true } = {}): void {
  useEffect(() => {
    const scroller = scrollable.current?.getScrollableNode();
    if (!enabled || !(scroller instanceof HTMLElement)) return;
    const left = new AbortController();
    const options = { signal: left.signal, passive: true };

    const press = (down: MouseEvent) => {
      const isTaken = down.target instanceof Element && down.target.closest(hasOwnDrag);
      if (down.button !== 0 || isTaken || taken.has(down) || scroller.scrollWidth <= scroller.clientWidth) return;
      taken.add(down);
      follow(scroller, down, paged, left.signal);
    };
    const snapAgain = () => scroller.style.removeProperty('scroll-snap-type');

    scroller.addEventListener('mousedown', press, options);
    scroller.addEventListener('touchstart', snapAgain, options);
    scroller.addEventListener('wheel', snapAgain, options);
    return () => left.abort();
  }, [scrollable, paged, enabled]);
}
