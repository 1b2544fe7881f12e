import { Appearance } from 'react-native';
import type { Scheme } from './palettes';

/** Makes what the system draws for the app (alerts, the keyboard, pickers) match the scheme. */
export function dressPlatform(scheme: Scheme, followsDevice: boolean): void {
  Appearance.setColorScheme(followsDevice ? 'unspecified' : scheme);
}
