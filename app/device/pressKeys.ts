import type { Role } from 'react-native';

/** Properties that let the keyboard press a control. Phones do that by themselves. */
export function pressKeys(_role: Role, _press: () => void): object {
  return {};
}
