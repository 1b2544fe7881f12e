import { themeColors, type Scheme } from './palettes';

let sheet: HTMLStyleElement | undefined;

/** What no style property reaches: scroll bars, the keyboard's focus ring, the browser's tint on filled-in fields. */
export function dressPlatform(scheme: Scheme, _followsDevice: boolean): void {
  const colors = themeColors[scheme];
  sheet ??= document.head.appendChild(document.createElement('style'));
  sheet.textContent = `
    html { color-scheme: ${scheme}; -webkit-font-smoothing: antialiased; }
    body { background: ${colors.background}; }
    * { scrollbar-width: thin; scrollbar-color: ${colors.borderStrong} transparent; }
    :where(:focus-visible) { outline: 2px solid ${colors.link}; outline-offset: 2px; }
    input:focus-visible, textarea:focus-visible, [role$=dialog]:focus-visible, [role=menu]:focus-visible { outline: none; }
    input:autofill { background-clip: text; -webkit-text-fill-color: ${colors.text}; }
  `;
}
