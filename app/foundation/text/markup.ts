import type { Id } from '../records';

export type MarkupKind = 'mention' | 'shortcode';

export interface MarkupData {
  /** The whole markup, character for character: write it back as it is. */
  original: string;
  trigger: (typeof triggers)[MarkupKind];
  name: string;
  id: string;
}

interface Stretch {
  /** What is shown: for a markup, its name. */
  text: string;
  /** In the plain form, in UTF-16 units like a field's selection. */
  position: { start: number; end: number };
}

type MarkupPart = Stretch & { partType: MarkupKind; data: MarkupData };
export type TextPart = MarkupPart | (Stretch & { partType?: 'hashtag' | 'link'; data?: undefined });

/** What the user types to be offered suggestions. */
export const triggers = { mention: '@', shortcode: '{{' } as const;

/** The name is matched lazily, so that a stray "](...)" further on is not swallowed. */
const markup = /@(mention|shortcode)\[([^[]*?)\]\(([^()^]*)\)/gi;

export const stretch = (text: string, start: number): Stretch => ({
  text,
  position: { start, end: start + text.length },
});

/** Cuts a stored text into mentions, shortcodes and the plain text between them. Together they cover all of it. */
export function parseMarkup(text: string | null | undefined): TextPart[] {
  if (!text) return [];
  const parts: TextPart[] = [];
  const next = (shown: string) => stretch(shown, parts.at(-1)?.position.end ?? 0);
  let read = 0;
  for (const match of text.matchAll(markup)) {
    const [original, prefix = '', name = '', id = ''] = match;
    const partType = prefix.toLowerCase() === 'mention' ? 'mention' : 'shortcode';
    if (match.index > read) parts.push(next(text.slice(read, match.index)));
    parts.push({ ...next(name), partType, data: { original, trigger: triggers[partType], name, id } });
    read = match.index + original.length;
  }
  if (read < text.length) parts.push(next(text.slice(read)));
  return parts;
}

export const markupToPlainText = (text: string | null | undefined): string => text?.replace(markup, '$2') ?? '';

const withoutBlanks = (text: string | undefined) => markupToPlainText(text).replace(/\s/g, '');

/** Whether a text of the service is the one that was sent to it, which it may have trimmed. */
export const sameText = (text: string | undefined, sent: string | undefined) =>
  withoutBlanks(text) === withoutBlanks(sent);

/** Whether a text of the service can be one that was sent to it: trimmed, with shortcodes filled in and a signature. */
export const comesFrom = (text: string | undefined, sent: string | undefined) =>
  withoutBlanks(text).startsWith(withoutBlanks(sent).split('{{', 1)[0]!);

interface Suggestion {
  id: Id;
  name: string;
}

/** The markup has no escapes, and a page may be called "Shop [Official]": square brackets become round ones. */
const write = (kind: MarkupKind, { id, name }: Suggestion) =>
  `@${kind}[${name.replace(/\[/g, '(').replace(/]/g, ')')}](${id})`;

export const mentionMarkup = (suggestion: Suggestion) => write('mention', suggestion);

/** `id` is the shortcode's name, `name` the same between "{{" and "}}". */
export const shortcodeMarkup = (suggestion: Suggestion) => write('shortcode', suggestion);
