const stop = (event: Event) => event.stopPropagation();

/** Otherwise the browser would take the drag for scrolling, and end it. */
function claim(event: Event) {
  stop(event);
  if (event.cancelable) event.preventDefault();
}

// Not as React handlers: the sheet listens on its own element, which gets an event before React does.
export const keepSheetStill: object = {
  ref(view: HTMLElement | null) {
    view?.addEventListener('pointerdown', stop);
    view?.addEventListener('touchmove', claim, { passive: false });
  },
};
