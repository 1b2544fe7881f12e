import { parseMarkup, stretch, type TextPart } from './markup';

/** The addresses that are coloured. What a network takes for a link is decided by `findLinks`. */
export const linkPattern =
  /(?:https?:\/\/|www\.)[-\w@:%.+~#=]{1,256}\.(?:xn--)?[a-z0-9-]{2,20}\b(?:[-\w@:%+[\],.~#?&/=]*[-\w@:%+\]~#?&/=])?/gi;

export const hashtagPattern = /\B#[a-zA-Z]+\b(?!;)/g;

function mark(parts: TextPart[], partType: 'hashtag' | 'link', pattern: RegExp, most = Infinity): TextPart[] {
  let left = most;
  return parts.flatMap(part => {
    if (part.partType) return part;
    const { text, position } = part;
    const pieces: TextPart[] = [];
    let read = 0;
    for (const { 0: found, index } of text.matchAll(pattern)) {
      if (left-- <= 0) break;
      if (index > read) pieces.push(stretch(text.slice(read, index), position.start + read));
      pieces.push({ ...stretch(found, position.start + index), partType });
      read = index + found.length;
    }
    if (read < text.length) pieces.push(stretch(text.slice(read), position.start + read));
    return pieces;
  });
}

/** Cuts a text without markup into links and plain text. */
export const parseLinks = (text: string): TextPart[] => mark([stretch(text, 0)], 'link', linkPattern);

/**
 * Cuts a stored text into mentions, shortcodes, links, hashtags and plain text.
 * Links come before hashtags, or "https://example.com/#prices" would be cut in two and lead elsewhere. The hashtags
 * after the first `mostHashtags` stay plain text.
 */
export const parsePostText = (text: string | null | undefined, mostHashtags?: number): TextPart[] =>
  mark(mark(parseMarkup(text), 'link', linkPattern), 'hashtag', hashtagPattern, mostHashtags);
