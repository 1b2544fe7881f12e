import type { HostInstance } from 'react-native';

export const lastPressed: { current?: HostInstance } = {};

export function notePressed(control: HostInstance) {
  lastPressed.current = control;
}
