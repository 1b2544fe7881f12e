import { FONT_BOLD, FONT_MEDIUM, FONT_REGULAR, FONT_SEMI_BOLD } from './fonts';
import type { Palette, PaletteKey } from './palettes';
import { normalize } from './sizes';

const textStyle =
  (font: typeof FONT_REGULAR, size: number, color: PaletteKey = 'gray900') =>
  (palette: Palette) => ({ ...font, fontSize: normalize(size), color: palette[color] });

/** First-level headings. */
export const h1TextStyle = textStyle(FONT_BOLD, 23);
/** Heads of sections and cards. */
export const headingTextStyle = textStyle(FONT_BOLD, 18);
export const subheadingTextStyle = textStyle(FONT_BOLD, 16);
/** Titles of navigation headers, pop-ups and sheets. */
export const titleTextStyle = textStyle(FONT_SEMI_BOLD, 17);
/** Second-level headings. */
export const h2TextStyle = textStyle(FONT_BOLD, 15);
/** Entries of menus and lists, titles of banners. */
export const menuTextStyle = textStyle(FONT_MEDIUM, 15);
/** What the user types, and the leading text of a screen. */
export const bodyTextStyle = textStyle(FONT_REGULAR, 15);
export const buttonTextStyle = textStyle(FONT_SEMI_BOLD, 14);
export const tagsTextStyle = textStyle(FONT_MEDIUM, 13);
export const paragraphTextStyle = textStyle(FONT_REGULAR, 13);
/** Dates, counts and hints. */
export const captionTextStyle = textStyle(FONT_REGULAR, 12, 'textMuted');
export const badgeTextStyle = textStyle(FONT_MEDIUM, 11);
/** Small notes. */
export const infoTextStyle = textStyle(FONT_REGULAR, 11);
export const socialNamesTextStyle = textStyle(FONT_MEDIUM, 10, 'gray400');
