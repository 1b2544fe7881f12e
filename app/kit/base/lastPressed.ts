import type { HostInstance } from 'react-native';

/** Phones don't tell where the screen reader stands. It stood on the control that was pressed last. */
export const lastPressed: { current?: HostInstance } = {};

export function notePressed(control: HostInstance) {
  lastPressed.current = control;
}
