import { isSame } from '../utils/isSame';
import { isChanged } from './onLatest';

/**
 * The latest text with the user's changes, as `onLatest` gives it for records. All three texts are cut at the lines that
 * nobody has changed, and the passages between are compared. Where both have changed a passage, the user's stays: joined,
 * it could say what neither has written.
 */
export function textOnLatest(known: readonly string[], edited: string, latest: string) {
  if (!isChanged(known, edited)) return latest;
  // What was sent without an answer may be in the latest text, and would look like a change by others.
  if (known.length > 1) return edited;

  const texts = [known[0] ?? '', edited, latest].map(text => text.split('\n'));
  const [shown = [], mine = [], theirs = []] = texts;
  const [inMine, inTheirs] = [placesOf(shown, mine), placesOf(shown, theirs)];
  const cuts = [[0, 0, 0]];
  for (const [place, line] of shown.entries()) {
    const [own, their] = [inMine[place], inTheirs[place]];
    // Empty lines stand in any text, also in one that was written anew.
    if (line.trim() && own !== undefined && their !== undefined) cuts.push([place, own, their]);
  }
  return cuts
    .flatMap((cut, index) => {
      const [before = [], own = [], their = []] = texts.map((lines, text) =>
        lines.slice(cut[text], cuts[index + 1]?.[text]),
      );
      return passageOnLatest(before, own, their);
    })
    .join('\n');
}

/** `theirs` is the latest passage. Both changes count if they are lines added at its end, or changes of different lines. */
function passageOnLatest(shown: readonly string[], mine: readonly string[], theirs: readonly string[]) {
  if (isSame(mine, shown)) return theirs;
  const isKept = (lines: readonly string[]) => shown.every((line, place) => lines[place] === line);
  if (isKept(mine) && isKept(theirs)) {
    const added = mine.slice(shown.length);
    return [...mine, ...theirs.slice(shown.length).filter(line => !added.includes(line))];
  }
  const areOthers = shown.every((line, place) => mine[place] === line || theirs[place] === line);
  if (!areOthers || mine.length !== shown.length || theirs.length !== shown.length) return mine;
  return mine.map((line, place) => (line === shown[place] ? (theirs[place] ?? line) : line));
}

/** Where the lines of `shown` stand in the other text, as far as both have them in the same order. */
function placesOf(shown: readonly string[], other: readonly string[]) {
  // How many lines both have in common from these two places on.
  const counts = [...shown, ''].map(() => [...other, ''].map(() => 0));
  const common = (place: number, line: number) => counts[place]?.[line] ?? 0;
  for (let place = shown.length - 1; place >= 0; place--) {
    for (let line = other.length - 1; line >= 0; line--) {
      const isOne = shown[place] === other[line];
      const longest = Math.max(common(place + 1, line), common(place, line + 1));
      counts[place]![line] = isOne ? common(place + 1, line + 1) + 1 : longest;
    }
  }
  let line = 0;
  return shown.map((text, place) => {
    while (line < other.length && other[line] !== text && common(place, line + 1) === common(place, line)) line++;
    return other[line] === text ? line++ : undefined;
  });
}
