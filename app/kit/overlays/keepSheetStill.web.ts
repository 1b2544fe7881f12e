const stop = (event: Event) => event.stopPropagation();

/** Else the browser would take the finger for scrolling, and end the drag. */
function claim(event: Event) {
  stop(event);
  if (event.cancelable) event.preventDefault();
}

// The sheet listens on its own element, which hears of an event before React does.
export const keepSheetStill: object = {
  ref(view: HTMLElement | null) {
    view?.addEventListener('pointerdown', stop);
    view?.addEventListener('touchmove', claim, { passive: false });
  },
};
