import type { KeyboardEvent } from 'react';
import type { Role } from 'react-native';

/** In react-native-web, Space presses only buttons, and Enter on a link is left to an `<a>` that isn't there. */
export function pressKeys(role: Role, press: () => void): object {
  if (role === 'button') return {};
  const missingKey = role === 'link' ? 'Enter' : ' ';
  return {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== missingKey || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) press();
    },
  };
}
