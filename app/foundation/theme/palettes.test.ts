import { themeColors, type PaletteKey } from './palettes';

function channels(color: string): number[] {
  const parts = color.startsWith('#')
    ? color.match(/\w\w/g)?.map((hex, index) => parseInt(hex, 16) / (index === 3 ? 255 : 1))
    : color.match(/[\d.]+/g)?.map(Number);
  if (!parts) throw new Error(`No colour: ${color}`);
  return parts;
}

/** Of a colour that may let `beneath` shine through. */
function luminance(color: string, beneath: string) {
  const top = channels(color);
  const opacity = top[3] ?? 1;
  return [0.2126, 0.7152, 0.0722].reduce((sum, weight, index) => {
    const value = (top[index]! * opacity + channels(beneath)[index]! * (1 - opacity)) / 255;
    return sum + weight * (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4);
  }, 0);
}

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
  ['onPrimary', 4.5, ['primary', 'secondary']],
  ['onScrim', 4.5, ['scrim']],
  ['borderStrong', 3, plain],
];

describe.each(['light', 'dark'] as const)('the %s palette', scheme => {
  const colors = themeColors[scheme];

  test.each(readable)('%s reaches %d:1 on its fills', (color, least, fills) => {
    const tooFaint = fills.filter(fill => {
      const pair = [color, fill].map(key => luminance(colors[key], colors.background) + 0.05);
      return Math.max(...pair) / Math.min(...pair) < least;
    });
    expect(tooFaint).toEqual([]);
  });
});
