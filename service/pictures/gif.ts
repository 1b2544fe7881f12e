import type { Canvas, Color } from './canvas';

/** Colours are told apart by the upper five bits of each channel. */
const binOf = (color: Color) => ((color >> 9) & 0x7c00) | ((color >> 6) & 0x3e0) | ((color >> 3) & 0x1f);

/** The 256 commonest colours of the frames, and the nearest of them for every colour. */
function gatherPalette(frames: readonly Canvas[]) {
  const [counts, colors] = [new Uint32Array(32768), new Int32Array(32768)];
  for (const { pixels } of frames) {
    for (let at = 0; at < pixels.length; at++) {
      const color = pixels[at] ?? 0;
      const bin = binOf(color);
      counts[bin] = (counts[bin] ?? 0) + 1;
      colors[bin] = color;
    }
  }
  const used = Array.from(counts.keys()).filter(bin => counts[bin]);
  used.sort((a, b) => (counts[b] ?? 0) - (counts[a] ?? 0));
  const palette = used.slice(0, 256).map(bin => colors[bin] ?? 0);

  const indices = new Uint8Array(32768);
  for (const bin of used) {
    const color = colors[bin] ?? 0;
    let least = Infinity;
    for (let index = 0; index < palette.length; index++) {
      const other = palette[index] ?? 0;
      const red = (color >> 16) - (other >> 16);
      const green = ((color >> 8) & 255) - ((other >> 8) & 255);
      const blue = (color & 255) - (other & 255);
      const distance = red * red + green * green + blue * blue;
      if (distance >= least) continue;
      least = distance;
      indices[bin] = index;
    }
  }
  const indicesOf = ({ pixels }: Canvas) => {
    const found = new Uint8Array(pixels.length);
    for (let at = 0; at < pixels.length; at++) found[at] = indices[binOf(pixels[at] ?? 0)] ?? 0;
    return found;
  };
  return { palette, indicesOf };
}

const CLEAR = 256;
const END = 257;

/** GIF's own LZW: codes grow from 9 to 12 bits, then the table starts over. */
function compress(indices: Uint8Array) {
  const bytes: number[] = [];
  const table = new Uint16Array(4096 * 256);
  let [next, size, bits, filled] = [END + 1, 9, 0, 0];
  const write = (code: number) => {
    bits |= code << filled;
    for (filled += size; filled >= 8; filled -= 8, bits >>>= 8) bytes.push(bits & 255);
  };
  write(CLEAR);
  let prefix = indices[0] ?? 0;
  for (let at = 1; at < indices.length; at++) {
    const index = indices[at] ?? 0;
    const key = prefix * 256 + index;
    const longer = table[key];
    if (longer) {
      prefix = longer;
      continue;
    }
    write(prefix);
    prefix = index;
    if (next < 4096) {
      if (next === 1 << size) size++;
      table[key] = next++;
    } else {
      write(CLEAR);
      table.fill(0);
      [next, size] = [END + 1, 9];
    }
  }
  write(prefix);
  write(END);
  bytes.push(bits & 255);

  const blocks = [Buffer.from([8])];
  for (let start = 0; start < bytes.length; start += 255) {
    const block = bytes.slice(start, start + 255);
    blocks.push(Buffer.from([block.length, ...block]));
  }
  return Buffer.concat([...blocks, Buffer.from([0])]);
}

/** Runs for ever. `delay` is how long each frame shows, in hundredths of a second. */
export function encodeGif(frames: readonly Canvas[], delay: number): Buffer {
  const { width = 1, height = 1 } = frames[0] ?? {};
  const { palette, indicesOf } = gatherPalette(frames);
  const words = (...values: number[]) => values.flatMap(value => [value & 255, value >> 8]);
  const colors = Buffer.alloc(768);
  palette.forEach((color, index) => colors.writeUIntBE(color, index * 3, 3));
  return Buffer.concat([
    Buffer.from('GIF89a'),
    Buffer.from([...words(width, height), 0xf7, 0, 0]),
    colors,
    Buffer.from([0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 3, 1, 0, 0, 0]),
    ...frames.flatMap(frame => [
      Buffer.from([0x21, 0xf9, 4, 4, ...words(delay), 0, 0, 0x2c, ...words(0, 0, width, height), 0]),
      compress(indicesOf(frame)),
    ]),
    Buffer.from([0x3b]),
  ]);
}
