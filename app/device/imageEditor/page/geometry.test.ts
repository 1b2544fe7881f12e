import { cutOf, largestFrame, resized } from './geometry';

const photo = { width: 1000, height: 800 };
const box = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });
const [TOP_LEFT, TOP_RIGHT, BOTTOM_RIGHT] = [0, 1, 2];

test('a preset takes the largest frame, and stays where the last one was as far as it can', () => {
  expect(largestFrame(2, { x: 500, y: 400 }, photo)).toEqual(box(0, 150, 1000, 500));
  expect(largestFrame(0.5, { x: 950, y: 100 }, photo)).toEqual(box(600, 0, 400, 800));
});

test.each([
  ['a free corner slides along the edge', BOTTOM_RIGHT, 5000, 500, undefined, box(200, 200, 800, 300)],
  ['a corner never passes its opposite', TOP_LEFT, 900, 900, undefined, box(550, 350, 50, 50)],
  ['a fast pull with a ratio goes right up to the edge', TOP_RIGHT, 5000, -5000, 2, box(200, 0, 800, 400)],
  ['the least size keeps the ratio', BOTTOM_RIGHT, 0, 0, 2, box(200, 200, 100, 50)],
  ['a corner that is only touched stays', BOTTOM_RIGHT, 600, 400, 2, box(200, 200, 400, 200)],
])('%s', (_name, corner, x, y, ratio, expected) => {
  expect(resized(box(200, 200, 400, 200), corner, { x, y }, { photo, ratio, leastSide: 50 })).toEqual(expected);
});

test('the cut never leaves the photo, and shrinks only above 16 million pixels', () => {
  expect(cutOf(box(499.5, 0, 500.5, 800), photo)).toMatchObject({ cut: box(499, 0, 501, 800), scale: 1 });
  const huge = box(0, 0, 8000, 6000);
  expect(cutOf(huge, huge)).toMatchObject({ width: 4618, height: 3464 });
});
