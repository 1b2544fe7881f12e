import { setBackgroundColorAsync } from 'expo-system-ui';
import { StatusBar } from 'react-native';
import type { StatusBarLook } from './types';

export function setStatusBar({ content, background }: StatusBarLook) {
  StatusBar.setBarStyle(content, true);
  // The app is drawn from edge to edge, so the bar has no colour of its own: the window's shows through.
  setBackgroundColorAsync(background).catch(() => {});
}
