import type { TextRange } from '@/device/types';
import { type MarkupKind, triggers } from '@/foundation/text';
import type { Doc } from '@/foundation/text/doc';

/** A reference that is being typed, from its "@" or "{{" up to the caret. */
export interface Trigger extends TextRange {
  kind: MarkupKind;
  /** Never empty. */
  keyword: string;
}

const LONGEST_KEYWORD = 80;

/**
 * An "@" after one of these begins no mention: it is part of an e-mail or web address, a name on Mastodon or a word such
 * as "niñ@s". Japanese, Chinese and Thai letters are left out, because a mention can follow them without a space.
 */
const inWord = String.raw`[\w\u00c0-\u0dff\u1e00-\u1fff+/=-]`;
const word = `[^\\s@](?:[^\\s@]|(?<=${inWord})@)*`;

const keywords: [MarkupKind, RegExp][] = [
  ['shortcode', /\{\{([^{}\n]+)$/],
  // A name may be two words long.
  ['mention', new RegExp(`(?<!${inWord})@(${word}(?: (?:${word})?)?)$`)],
];

export function triggerAt({ text, spans }: Doc, caret: number): Trigger | undefined {
  const before = text.slice(Math.max(0, caret - LONGEST_KEYWORD), caret);
  for (const [kind, pattern] of keywords) {
    const keyword = pattern.exec(before)?.[1];
    if (!keyword) continue;
    const start = caret - keyword.length - triggers[kind].length;
    if (!spans.some(span => span.start < caret && span.end > start)) return { kind, keyword, start, end: caret };
  }
  return undefined;
}
