import { isChanged } from './onLatest';

/**
 * The latest text with the user's changes, as `onLatest` gives it for records. If the lines between the user's first and
 * last change lie apart from those of a colleague, both changes count. Otherwise the user's whole text does: joined, it
 * could say what neither has written.
 */
export function textOnLatest(known: readonly string[], edited: string, latest: string) {
  if (!isChanged(known, edited)) return latest;
  // What was sent without an answer may be in the latest text, and would look like a change by others.
  if (known.length > 1 || edited === latest) return edited;

  const [shown = [], mine = [], theirs = []] = [known[0] ?? '', edited, latest].map(text => text.split('\n'));
  const [own, other] = [changeOf(shown, mine), changeOf(shown, theirs)];
  // A line that both have added or removed, each in another place, would now stand there twice or not at all.
  if (own.lines.some(line => other.lines.includes(line))) return edited;

  let joined = mine;
  if (own.end <= other.start) joined = [...mine.slice(0, own.newEnd), ...theirs.slice(own.end)];
  else if (other.end <= own.start) joined = [...theirs.slice(0, other.newEnd), ...mine.slice(other.end)];
  // One may have emptied the text, or each has removed one half of it.
  const isEmptied = [mine, theirs, joined].some(lines => !lines.join('').trim());
  return isEmptied ? edited : joined.join('\n');
}

/**
 * From the first changed line to behind the last one: `end` in `before`, and `newEnd` in `after`. `lines` are those of both
 * texts, without blank ones.
 */
function changeOf(before: readonly string[], after: readonly string[]) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let kept = 0;
  while (kept < shorter - start && before.at(-1 - kept) === after.at(-1 - kept)) kept++;
  const [end, newEnd] = [before.length - kept, after.length - kept];
  const lines = [...before.slice(start, end), ...after.slice(start, newEnd)].filter(line => line.trim());
  return { start, end, newEnd, lines };
}
