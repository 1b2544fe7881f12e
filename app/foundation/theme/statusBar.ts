import { setStatusBar } from '@/device/statusBar';
import type { Palette, Scheme } from './palettes';

export function updateStatusBarStyle(scheme: Scheme, palette: Palette) {
  setStatusBar({ content: scheme === 'dark' ? 'light-content' : 'dark-content', background: palette.background });
}
