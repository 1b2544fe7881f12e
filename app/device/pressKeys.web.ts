import type { KeyboardEvent } from 'react';
import type { Role } from 'react-native';

/** react-native-web gives Space to buttons alone, and leaves Enter on a link to an anchor that isn't there. */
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
