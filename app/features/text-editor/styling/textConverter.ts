import type { UnicodeType } from '@/foundation/tables/composer';
import { eachSign, keycap, letterTable } from '@/foundation/text';

const punctuation = '[-!$€£%^&#@*()_+|~={}[\\]:;\'<>?,./`"]*';
const styledPiece = new RegExp(`${punctuation}\\s*[\\u0080-\\uffff]+\\s?${punctuation}\\s*\\S?`, 'gy');

const isUniform = (text: string) => text.replace(keycap, '').replace(styledPiece, '') === '';

/** Puts the style on, or takes it off a text that has it throughout. */
export function textConverter(text: string, styleCode: UnicodeType): string {
  const on = letterTable(styleCode);
  // Reversed, so that if two letters have the same styled form, the first one wins.
  const off = new Map(Array.from(on, ([source, styled]) => [styled, source] as const).reverse());
  const isStyled = isUniform(text);
  return text.replace(eachSign, sign => on.get(sign) ?? (isStyled ? off.get(sign) : undefined) ?? sign);
}
