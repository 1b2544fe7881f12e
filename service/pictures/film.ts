// Films the clips in ../static from the scenes that move: npx tsx service/pictures/film.ts (needs ffmpeg)
import { spawnSync } from 'node:child_process';
import path from 'node:path';

import { drawFrame, type Motif } from '.';

const SECONDS = 5;
const RATE = 16;

const clips: [file: string, motif: Motif, width: number, height: number][] = [
  ['train.mp4', 'train', 640, 360],
  ['campfire.mp4', 'camp', 360, 640],
];

for (const [file, motif, width, height] of clips) {
  const frames = Array.from({ length: SECONDS * RATE }, (_, frame) => {
    const { pixels } = drawFrame(motif, file, width, height, frame / SECONDS / RATE);
    const bytes = Buffer.alloc(pixels.length * 3);
    pixels.forEach((color, index) => bytes.writeUIntBE(color, index * 3, 3));
    return bytes;
  });
  const target = path.join(__dirname, '../static/clips', file);
  const input = ['-f', 'rawvideo', '-pix_fmt', 'rgb24', '-s', `${width}x${height}`, '-r', `${RATE}`, '-i', '-'];
  const output = ['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '33', '-pix_fmt', 'yuv420p'];
  const { status, stderr } = spawnSync(
    'ffmpeg',
    ['-y', ...input, ...output, '-map_metadata', '-1', '-fflags', '+bitexact', '-movflags', '+faststart', target],
    { input: Buffer.concat(frames) },
  );
  if (status !== 0) throw new Error(String(stderr));
}
