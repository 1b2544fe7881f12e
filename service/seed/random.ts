/** The same name gives the same numbers on every run, so that tests and screenshots repeat. */
export function randomFrom(name: string) {
  let state = Buffer.from(name).reduce((hash, byte) => Math.imul(hash ^ byte, 16777619), 2166136261);

  function fraction() {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  return {
    between: (min: number, max: number) => min + fraction() * (max - min),
    /** A whole number from 0 up to, and without, the limit. */
    below: (limit: number) => Math.floor(fraction() * limit),
    chance: (share: number) => fraction() < share,
    pick: <T>(choices: readonly T[]) => cycle(choices, Math.floor(fraction() * choices.length)),
  };
}

export type Random = ReturnType<typeof randomFrom>;

/** The entry at an index, starting over at the end. */
export function cycle<T>(choices: readonly T[], index: number): T {
  const choice = choices[index % choices.length];
  if (choice === undefined) throw new Error('There is nothing to choose from');
  return choice;
}
