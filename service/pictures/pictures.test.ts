import { drawFrame, drawPicture, motifs } from '.';
test('every motif draws a picture from a name, the same at each call, in real colours', () => {
  const seen = motifs.map(motif => {
    const [{ pixels }, again] = [drawFrame(motif, 'one', 60, 40), drawFrame(motif, 'one', 60, 40)];
    return [
      motif,
      pixels.every((color, place) => color === again.pixels[place]),
      new Set(pixels).size > 8,
      pixels.every(color => color >= 0 && color <= 0xffffff),
    ];
  });
  expect(seen).toEqual(motifs.map(motif => [motif, true, true, true]));
});

/** Reads the frames of a GIF as a viewer does. */
function decode(gif: Buffer) {
  const [width, height] = [gif.readUInt16LE(6), gif.readUInt16LE(8)];
  const frames: number[][] = [];
  let at = 13 + 768;
  const readBlocks = () => {
    const blocks: Buffer[] = [];
    for (let size = gif[at++]!; size > 0; size = gif[at++]!) {
      blocks.push(gif.subarray(at, at + size));
      at += size;
    }
    return Buffer.concat(blocks);
  };
  while (gif[at] !== 0x3b) {
    if (gif[at] === 0x21) {
      at += 2;
      readBlocks();
      continue;
    }
    at += 11;
    const data = readBlocks();
    const indices: number[] = [];
    let [table, size, bit, last] = [[] as number[][], 9, 0, undefined as number[] | undefined];
    for (;;) {
      let code = 0;
      for (let place = 0; place < size; place++, bit++) code |= ((data[bit >> 3]! >> (bit & 7)) & 1) << place;
      if (code === 257) break;
      if (code === 256) {
        [table, size, last] = [[], 9, undefined];
        continue;
      }
      const entry: number[] = code < 256 ? [code] : (table[code - 258] ?? [...last!, last![0]!]);
      if (last && table.length < 4096 - 258) table.push([...last, entry[0]!]);
      if (table.length + 258 === 1 << size && size < 12) size++;
      indices.push(...entry);
      last = entry;
    }
    frames.push(indices.map(index => gif.readUIntBE(13 + index * 3, 3)));
  }
  return { width, height, frames };
}

test('a GIF holds the frames of its scene, in colours close to the real ones', () => {
  const { width, height, frames } = decode(drawPicture('van', 'moving', 160, 120, true));
  expect([width, height]).toEqual([160, 120]);
  expect(frames.length).toBeGreaterThan(5);
  frames.forEach((frame, index) => {
    const { pixels } = drawFrame('van', 'moving', 160, 120, index / frames.length);
    const far = frame.filter((color, place) => Math.abs((color >> 16) - (pixels[place]! >> 16)) > 40);
    expect(frame).toHaveLength(160 * 120);
    expect(far.length).toBeLessThan(frame.length / 50);
  });
  expect(frames[0]).not.toEqual(frames[1]);
});
