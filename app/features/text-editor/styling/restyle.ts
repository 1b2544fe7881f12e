import type { TextRange } from '@/device/types';
import type { UnicodeType } from '@/foundation/tables/composer';
import { parsePostText } from '@/foundation/text';
import { parse, splice, toMarkup } from '@/foundation/text/doc';
import { textConverter } from './textConverter';

/** The value with its selection in bold or italic, except for what would stop working: markup, hashtags, addresses. */
export function convertToUnicode(value: string, { start, end }: TextRange, styleCode: UnicodeType): string {
  return parsePostText(toMarkup(parse(value)))
    .map(({ text, position, partType, data }) => {
      const from = Math.max(start - position.start, 0);
      const to = Math.min(end - position.start, text.length);
      if (partType || from >= to) return data?.original ?? text;
      return text.slice(0, from) + textConverter(text.slice(from, to), styleCode) + text.slice(to);
    })
    .join('');
}

export const replaceSelection = (value: string, selection: TextRange, text: string) =>
  toMarkup(splice(parse(value), selection, { text, spans: [] }));
