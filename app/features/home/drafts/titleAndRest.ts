import { parseMarkup } from '@/foundation/text/markup';

const LONGEST_TITLE = 70;

const sentenceMark = /[.;?!](?=\s|$)/;

/** The stored text in pieces that must stay whole: mentions, and characters that take two code units. */
const piecesOf = (text: string) =>
  parseMarkup(text).flatMap(part => (part.data ? part.data.original : Array.from(part.text)));

/** The text at its full length, but without sentence marks that are part of a mention's name. */
const withMentionsMasked = (text: string) =>
  parseMarkup(text)
    .map(part => (part.data ? '@'.repeat(part.data.original.length) : part.text))
    .join('');

/** A piece that would be cut is left out, unless nothing else would be left. */
function shortened(title: string) {
  let kept = '';
  for (const piece of piecesOf(title)) {
    if (kept !== '' && kept.length + piece.length > LONGEST_TITLE) break;
    kept += piece;
  }
  return kept;
}

/** The first sentence of the first line heads a draft's card. Both parts keep their markup. */
export function titleAndRest(text: string | null | undefined) {
  if (!text) return { title: '', rest: '' };
  const [line = '', ...lines] = text.split('\n');
  const first = line.trim();
  const end = withMentionsMasked(first).search(sentenceMark) + 1 || first.length;
  const isSplit = end < first.length;

  const title = first.slice(0, end);
  const kept = title.length > LONGEST_TITLE ? shortened(title) : title;
  const isCut = kept !== title;
  const gap = isCut ? '\n' : ' ';
  const rest = `${isSplit ? gap + first.slice(end).trim() : ''}\n${lines.join('\n')}`;
  return { title: isCut ? `${kept.trim()}...` : title, rest };
}
