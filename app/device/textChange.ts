// Also runs in the phones' colouring worklet, at every keystroke and without a JIT: compare slices, never walk the
// text. A worklet is not hoisted, so each function stands above those that call it.

/** The stretch from `start` to `oldEnd` has become the one from `start` to `newEnd`. */
export interface Change {
  start: number;
  oldEnd: number;
  newEnd: number;
}

/** The greatest length up to `most` for which `holds` is true, if it is true for all shorter ones. */
function longest(most: number, holds: (length: number) => boolean) {
  'worklet';
  let low = 0;
  let high = most;
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if (holds(middle)) low = middle;
    else high = middle - 1;
  }
  return low;
}

function splitsPair(text: string, index: number) {
  'worklet';
  return (text.charCodeAt(index) & 0xfc00) === 0xdc00;
}

/** The one stretch in which two texts differ. The caret settles cases like an "a" typed before "anna". */
export function changeBetween(before: string, after: string, caret?: number): Change {
  'worklet';
  const shorter = Math.min(before.length, after.length);
  let head = longest(shorter, length => before.slice(0, length) === after.slice(0, length));
  let tail = longest(shorter, length => before.slice(-length) === after.slice(-length));
  if (head + tail > shorter) {
    const byCaret = caret === undefined ? head : caret - (after.length - shorter);
    head = Math.min(head, Math.max(byCaret, shorter - tail));
    tail = shorter - head;
  }
  if (head > 0 && (splitsPair(before, head) || splitsPair(after, head))) head--;
  if (tail > 0 && splitsPair(before, before.length - tail)) tail--;
  return { start: head, oldEnd: before.length - tail, newEnd: after.length - tail };
}
