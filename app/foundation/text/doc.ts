import { isBrowser } from '@/device/platform';
import { type Change, changeBetween } from '@/device/textChange';
import type { TextRange } from '@/device/types';
import type { Id } from '../records';
import { type MarkupKind, mentionMarkup, parseMarkup, shortcodeMarkup } from './markup';

/** A mention or a shortcode. */
interface Span extends TextRange {
  kind: MarkupKind;
  markup: string;
}

/** A text as the field shows it. All positions are in its UTF-16 units, the unit of every selection. */
export interface Doc {
  text: string;
  /** In the order of the text. */
  spans: Span[];
}

export interface Suggestion {
  id: Id;
  name: string;
}

export function parse(value: string): Doc {
  // Positions must match the text in the field, and only a browser's field drops carriage returns.
  const parts = parseMarkup(isBrowser ? value.replace(/\r\n?/g, '\n') : value);
  return {
    text: parts.map(part => part.text).join(''),
    spans: parts.flatMap(part =>
      part.data ? { ...part.position, kind: part.partType, markup: part.data.original } : [],
    ),
  };
}

export function toMarkup({ text, spans }: Doc): string {
  let value = '';
  let read = 0;
  for (const { start, end, markup } of spans) {
    value += text.slice(read, start) + markup;
    read = end;
  }
  return value + text.slice(read);
}

function moved(spans: Span[], by: number) {
  'worklet';
  return spans.map(span => ({ kind: span.kind, markup: span.markup, start: span.start + by, end: span.end + by }));
}

/** A span that the change touches is gone: what is left of its letters is ordinary text. */
function spansAfter(spans: Span[], change: Change, added: Span[]) {
  'worklet';
  const behind = spans.filter(span => span.start >= change.oldEnd && span.end > change.start);
  return spans
    .filter(span => span.end <= change.start)
    .concat(moved(added, change.start), moved(behind, change.newEnd - change.oldEnd));
}

/** What the user did: the field now shows `text`. */
export function edit(doc: Doc, text: string, caret?: number): Doc {
  'worklet';
  if (text === doc.text) return doc;
  if (doc.spans.length === 0) return { text, spans: doc.spans };
  return { text, spans: spansAfter(doc.spans, changeBetween(doc.text, text, caret), []) };
}

/** What the app does: puts `piece` in the place of a range. */
export function splice(doc: Doc, { start, end }: TextRange, piece: Doc): Doc {
  return {
    text: doc.text.slice(0, start) + piece.text + doc.text.slice(end),
    spans: spansAfter(doc.spans, { start, oldEnd: end, newEnd: start + piece.text.length }, piece.spans),
  };
}

/** The value, with the markup of an earlier one wherever its letters are still the same. */
export function keepMarkup(earlier: string, value: string): string {
  const marked = parse(earlier);
  if (marked.spans.length === 0) return value;
  const doc = parse(value);
  const isFree = (span: Span) => doc.spans.every(own => own.end <= span.start || own.start >= span.end);
  const kept = edit(marked, doc.text).spans.filter(isFree);
  return toMarkup({ text: doc.text, spans: [...doc.spans, ...kept].sort((one, other) => one.start - other.start) });
}

/** A chosen suggestion with a blank after it. An id that the markup cannot hold leaves the plain name. */
export function chosen(kind: MarkupKind, suggestion: Suggestion): Doc {
  if (/[()^]/.test(String(suggestion.id))) return { text: `${suggestion.name} `, spans: [] };
  return parse(`${(kind === 'mention' ? mentionMarkup : shortcodeMarkup)(suggestion)} `);
}

/** A selection keeps what it held, in its new form. A caret ends up after what was written at its place. */
export function selectionAfter({ start, end }: TextRange, change: Change): TextRange {
  const behind = (index: number) => Math.max(change.newEnd, index + change.newEnd - change.oldEnd);
  const newEnd = end < change.start ? end : behind(end);
  if (start === end) return { start: newEnd, end: newEnd };
  return { start: start <= change.start ? start : start < change.oldEnd ? change.start : behind(start), end: newEnd };
}
