import { FONT_FAMILY_BOLD, FONT_FAMILY_MEDIUM, FONT_FAMILY_REGULAR, FONT_FAMILY_SEMI_BOLD } from './fonts';
import type { Palette, PaletteKey } from './palettes';
import { normalize } from './sizes';

const textStyle =
  (fontFamily: string, size: number, color: PaletteKey = 'gray900') =>
  (palette: Palette) => ({ fontFamily, fontSize: normalize(size), color: palette[color] });

/** First-level headings. */
export const h1TextStyle = textStyle(FONT_FAMILY_BOLD, 23);
/** Titles of navigation headers, pop-ups and sheets. */
export const titleTextStyle = textStyle(FONT_FAMILY_SEMI_BOLD, 17);
/** Second-level headings. */
export const h2TextStyle = textStyle(FONT_FAMILY_BOLD, 15);
/** Entries of menus and lists, titles of banners. */
export const menuTextStyle = textStyle(FONT_FAMILY_MEDIUM, 15);
/** What the user types, and the leading text of a screen. */
export const bodyTextStyle = textStyle(FONT_FAMILY_REGULAR, 15);
export const buttonTextStyle = textStyle(FONT_FAMILY_SEMI_BOLD, 14);
export const tagsTextStyle = textStyle(FONT_FAMILY_MEDIUM, 13);
export const paragraphTextStyle = textStyle(FONT_FAMILY_REGULAR, 13);
/** Small notes. */
export const infoTextStyle = textStyle(FONT_FAMILY_REGULAR, 11);
export const socialNamesTextStyle = textStyle(FONT_FAMILY_MEDIUM, 10, 'gray400');
