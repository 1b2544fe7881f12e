// Worklets: a phone colours the text at each key press, before the app has heard of it.
import type { ColoredRun, Ink } from '@/device/types';
import { hashtagPattern, linkPattern } from '@/foundation/text';
import { type Doc, edit } from '@/foundation/text/doc';

export interface Painting {
  doc: Doc;
  aiTexts?: readonly string[];
  /** By how much `doc` is over its limit; negative while there is room. */
  excess?: number;
  onlyMentions?: boolean;
}

type Seek = (stretch: string, found: (index: number, length: number) => void, offset: number) => void;

/** Adds what `seek` finds in the stretches that no run has taken yet. */
function fillGaps(text: string, runs: ColoredRun[], ink: Ink, seek: Seek) {
  'worklet';
  const filled: ColoredRun[] = [];
  let from = 0;
  const found = (index: number, length: number) =>
    filled.push({ ink, start: from + index, end: from + index + length });
  for (let index = 0; index <= runs.length; index++) {
    const run = runs[index];
    const to = run ? run.start : text.length;
    if (to > from) seek(text.slice(from, to), found, from);
    if (run) {
      filled.push(run);
      from = run.end;
    }
  }
  return filled;
}

function literally(sought: string): Seek {
  'worklet';
  return (stretch, found) => {
    for (let at = stretch.indexOf(sought); at >= 0; at = stretch.indexOf(sought, at + sought.length)) {
      found(at, sought.length);
    }
  };
}

function matching(pattern: RegExp): Seek {
  'worklet';
  return (stretch, found) => {
    pattern.lastIndex = 0;
    for (let match = pattern.exec(stretch); match; match = pattern.exec(stretch)) found(match.index, match[0].length);
  };
}

function within(start: number, end: number): Seek {
  'worklet';
  return (stretch, found, offset) => {
    const from = Math.max(start - offset, 0);
    const to = Math.min(end - offset, stretch.length);
    if (to > from) found(from, to - from);
  };
}

/** The coloured runs, in order and never overlapping. `text` may be a key ahead of the painting's own. */
export function paint(text: string, painting: Painting): ColoredRun[] {
  'worklet';
  const spans = edit(painting.doc, text).spans;
  let runs: ColoredRun[] = [];
  const add = (ink: Ink, seek: Seek) => (runs = fillGaps(text, runs, ink, seek));

  painting.aiTexts?.forEach(aiText => aiText && add('ai', literally(aiText)));
  runs = runs
    .concat(
      spans
        .filter(span => !runs.some(run => run.start < span.end && run.end > span.start))
        .map(span => ({ ink: span.kind, start: span.start, end: span.end })),
    )
    .sort((one, other) => one.start - other.start);
  if (painting.onlyMentions) return runs;

  add('link', matching(linkPattern));
  const excess = painting.excess === undefined ? 0 : painting.excess + text.length - painting.doc.text.length;
  if (excess > 0) {
    const start = text.length - excess;
    // Never from the middle of an emoji.
    add('excess', within((text.charCodeAt(start) & 0xfc00) === 0xdc00 ? start - 1 : start, text.length));
  }
  return add('hashtag', matching(hashtagPattern));
}
