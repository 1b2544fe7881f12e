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
  if (own.end <= other.start) return [...mine.slice(0, own.newEnd), ...theirs.slice(own.end)].join('\n');
  if (other.end <= own.start) return [...theirs.slice(0, other.newEnd), ...mine.slice(other.end)].join('\n');
  return edited;
}

/** From the first changed line to behind the last one: `end` in `before`, and `newEnd` in `after`. */
function changeOf(before: readonly string[], after: readonly string[]) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let kept = 0;
  while (kept < shorter - start && before.at(-1 - kept) === after.at(-1 - kept)) kept++;
  return { start, end: before.length - kept, newEnd: after.length - kept };
}
