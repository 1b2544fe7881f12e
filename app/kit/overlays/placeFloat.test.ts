import { placeFloat } from './placeFloat';

const stage = { width: 360, height: 800, coveredTop: 40, coveredBottom: 20 };
const menu = { width: 220, room: 240, side: 'below', align: 'edge' } as const;
const tooltip = { width: 200, room: 40, side: 'above', align: 'center' } as const;
const at = (x: number, y: number) => ({ x, y, width: 44, height: 44 });

test.each([
  ['a menu opens below', at(20, 100), 20, menu, { left: 20, top: 148, maxHeight: 624 }],
  ['a menu at the right edge opens to the left', at(300, 100), 20, menu, { left: 124, top: 148, maxHeight: 624 }],
  ['a menu near the bottom opens above', at(20, 700), 20, menu, { left: 20, bottom: 104, maxHeight: 648 }],
  ['a menu avoids the keyboard', at(20, 400), 300, menu, { left: 20, bottom: 404, maxHeight: 348 }],
  ['also where that covers its anchor', at(20, 700), 300, menu, { left: 20, bottom: 304, maxHeight: 448 }],
  ['a tooltip stays within the window', at(0, 400), 20, tooltip, { left: 8, bottom: 404, maxHeight: 348 }],
  ['a tooltip at the top goes below', at(316, 50), 20, tooltip, { left: 152, top: 98, maxHeight: 674 }],
])('%s', (_name, anchor, coveredBottom, wish, place) => {
  expect(placeFloat(anchor, { ...stage, coveredBottom }, wish)).toEqual(place);
});
