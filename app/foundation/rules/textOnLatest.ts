import { isSame } from '../utils/isSame';
import { isChanged } from './onLatest';

/** Blank lines and those with only a dot, dashes or emojis stand in any text, also in one that was written anew. */
const hasWords = (line: string) => /[\p{L}\p{N}]/u.test(line);

/**
 * The latest text with the user's changes, as `onLatest` gives it for records. Where it is unclear how the changes of both
 * go together, the user's whole text wins.
 */
export function textOnLatest(known: readonly string[], edited: string, latest: string) {
  const [before = ''] = known;
  if (!isChanged(known, edited)) return latest;
  // An earlier correction that was sent without an answer may be in the latest text, and would look like a colleague's.
  const hasSentOther = known.some(text => text !== before && text !== edited);
  if (hasSentOther || latest === before) return edited;

  // Some programs save a text with the line ends of Windows.
  const [shown = [], mine = [], theirs = []] = [before, edited, latest].map(text => text.split(/\r?\n/));
  const joined = join(shown, mine, theirs);
  return hasRightLines(joined, shown, mine, theirs) ? joined.join('\n') : edited;
}

type Lines = readonly string[];

/** Cuts all three texts at the lines that nobody has changed, and joins the passages between them one by one. */
function join(shown: Lines, mine: Lines, theirs: Lines) {
  const [inMine, inTheirs] = [placesOf(shown, mine), placesOf(shown, theirs)];
  const cuts = [[0, 0, 0]];
  for (const [place, line] of shown.entries()) {
    const [own, their] = [inMine[place], inTheirs[place]];
    if (hasWords(line) && own !== undefined && their !== undefined) cuts.push([place, own, their]);
  }
  return cuts.flatMap((cut, index) => {
    const [before = [], own = [], their = []] = [shown, mine, theirs].map((lines, text) =>
      lines.slice(cut[text], cuts[index + 1]?.[text]),
    );
    return joinPassage(before, own, their);
  });
}

/**
 * Both changes count if they are lines added at the passage's end, or changes of different lines. Otherwise the passage
 * stays as the user has it: joined, it could say what neither has written.
 */
function joinPassage(shown: Lines, mine: Lines, theirs: Lines) {
  if (isSame(mine, shown)) return theirs;
  const begins = (lines: Lines, start: Lines) => start.every((line, place) => lines[place] === line);
  if (begins(mine, shown) && begins(theirs, shown)) {
    // Both have added the same, or the user's lines were already saved without an answer.
    if (begins(theirs, mine)) return theirs;
    return [...mine, ...theirs.slice(shown.length).filter(line => !hasWords(line) || !mine.includes(line))];
  }
  const areOthers = shown.every((line, place) => [line, mine[place]].includes(theirs[place]) || mine[place] === line);
  if (!areOthers || mine.length !== shown.length || theirs.length !== shown.length) return mine;
  return mine.map((line, place) => (line === shown[place] ? (theirs[place] ?? line) : line));
}

/**
 * Whether each line stands in the joined text as often as in the user's, or, if the user has neither added nor removed it,
 * as in the latest. A line that a colleague has moved could otherwise stand there twice, or beside its own correction.
 */
function hasRightLines(joined: Lines, shown: Lines, mine: Lines, theirs: Lines) {
  return [...joined, ...mine].filter(hasWords).every(line => {
    const [now, before, own, their] = [joined, shown, mine, theirs].map(
      lines => lines.filter(other => other === line).length,
    );
    return now === own || (own === before && now === their);
  });
}

/** Where the lines of `shown` stand in the other text, as far as both have them in the same order. */
function placesOf(shown: Lines, other: Lines) {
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
