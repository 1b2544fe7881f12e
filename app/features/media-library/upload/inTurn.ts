/**
 * Of all uploads together. It bounds the memory that they take, and leaves one of a browser's six connections to the
 * rest of the app.
 */
const MOST_CHUNKS_AT_ONCE = 5;

const waiting: (() => void)[] = [];
let underWay = 0;

export async function inTurn<Outcome>(sendChunk: () => Promise<Outcome>) {
  if (underWay < MOST_CHUNKS_AT_ONCE) underWay++;
  else await new Promise<void>(resolve => waiting.push(resolve));
  try {
    return await sendChunk();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else underWay--;
  }
}
