import type { StatusBarLook } from './types';

export function setStatusBar({ content, background }: StatusBarLook) {
  const { style } = document.documentElement;
  style.backgroundColor = background;
  // Scroll bars and the browser's own date fields follow this.
  style.colorScheme = content === 'light-content' ? 'dark' : 'light';
  for (const meta of document.querySelectorAll('meta[name=theme-color]')) meta.setAttribute('content', background);
}
