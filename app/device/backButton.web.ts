import type { Unsubscribe } from './types';

const handlers: { handle: () => boolean }[] = [];
const guard = 'backButtonGuard';

// The app stands on one extra history entry. Stepping off it is the browser's form of a press of the back button.
function onHistoryStep() {
  if (history.state === guard) return;
  const handled = [...handlers].reverse().some(({ handle }) => handle());
  // Not a new entry: browsers skip those that a page adds without a touch, and the next press would leave the app.
  if (handled) history.forward();
  else history.back();
}

export function onBackButton(handle: () => boolean): Unsubscribe {
  if (history.state !== guard) history.pushState(guard, '');
  addEventListener('popstate', onHistoryStep);
  const entry = { handle };
  handlers.push(entry);
  return () => {
    if (handlers.includes(entry)) handlers.splice(handlers.indexOf(entry), 1);
  };
}
