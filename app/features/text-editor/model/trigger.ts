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

const keywords: [MarkupKind, RegExp][] = [
  ['shortcode', /\{\{([^{}\n]+)$/],
  // Not within an e-mail or web address or a word such as "niñ@s", but right after one in Japanese, Chinese or Thai, which
  // use no spaces.
  // A name may be two words long, and one on Mastodon holds a second "@".
  ['mention', /(?:^|[^\w\u00c0-\u0dff\u1e00-\u1fff+/=-])@([^\s@]\S*(?: (?:[^\s@]\S*)?)?)$/],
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
