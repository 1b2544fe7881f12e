import { font } from '@/device/fonts';

// In a style, spread `FONT_BOLD` and its like: the browser doesn't know the bare family names. Never set `fontWeight`
// beside one: Android falls back to the system's font.
export const FONT_FAMILY_LIGHT = 'Inter-Light';
export const FONT_FAMILY_REGULAR = 'Inter-Regular';
export const FONT_FAMILY_MEDIUM = 'Inter-Medium';
export const FONT_FAMILY_SEMI_BOLD = 'Inter-SemiBold';
export const FONT_FAMILY_BOLD = 'Inter-Bold';

export const FONT_LIGHT = font(FONT_FAMILY_LIGHT);
export const FONT_REGULAR = font(FONT_FAMILY_REGULAR);
export const FONT_MEDIUM = font(FONT_FAMILY_MEDIUM);
export const FONT_SEMI_BOLD = font(FONT_FAMILY_SEMI_BOLD);
export const FONT_BOLD = font(FONT_FAMILY_BOLD);

export const FONT_WEIGHT_REGULAR = '400';
export const FONT_WEIGHT_BOLD = '700';
