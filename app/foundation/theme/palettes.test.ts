import { contrast, inkOn } from './contrast';
import { themeColors, type PaletteKey } from './palettes';

const plain: PaletteKey[] = ['background', 'surface', 'card'];
const soft: PaletteKey[] = ['primarySoft', 'errorSoft', 'successSoft', 'warningSoft'];

const readable: [color: PaletteKey, least: number, fills: PaletteKey[]][] = [
  ['text', 4.5, [...plain, ...soft, 'border']],
  ['textMuted', 4.5, [...plain, ...soft, 'border']],
  ['placeholder', 4.5, plain],
  ['link', 4.5, [...plain, ...soft]],
  ['errorText', 4.5, [...plain, 'errorSoft']],
  ['successText', 4.5, [...plain, 'successSoft']],
  ['warningText', 4.5, [...plain, 'warningSoft']],
  ['tealText', 4.5, [...plain, 'tealSoft']],
  ['onPrimary', 4.5, ['primary', 'secondary']],
  ['onScrim', 4.5, ['scrim']],
  ['borderStrong', 3, plain],
];

describe.each(['light', 'dark'] as const)('the %s palette', scheme => {
  const colors = themeColors[scheme];

  test.each(readable)('%s reaches %d:1 on its fills', (color, least, fills) => {
    const tooFaint = fills.filter(fill => !(contrast(colors[color], colors[fill], colors.background) >= least));
    expect(tooFaint).toEqual([]);
  });
});

test.each([
  ['#FFE08A', 'labelTextColor'],
  ['#203040', 'neutral0'],
  ['#888', 'neutral1000'],
  ['teal', 'labelTextColor'],
])('text on a label in %s is drawn in %s', (fill, ink) => {
  expect(inkOn(fill, 'labelTextColor', themeColors.light)).toBe(ink);
});
