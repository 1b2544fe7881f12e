import type { Palette, PaletteKey } from './palettes';

/** Red, green and blue up to 255 and perhaps an opacity, of "#abc", "#aabbcc", "#aabbccdd" or "rgba(...)". */
function channels(color: string): number[] {
  if (!color.startsWith('#')) return color.match(/[\d.]+/g)?.map(Number) ?? [];
  const pairs = (color.length < 7 ? color.replace(/\w/g, '$&$&') : color).match(/\w\w/g) ?? [];
  return pairs.map((hex, index) => parseInt(hex, 16) / (index === 3 ? 255 : 1));
}

function luminance(color: string, beneath: string) {
  const top = channels(color);
  const bottom = channels(beneath);
  const opacity = top[3] ?? 1;
  return [0.2126, 0.7152, 0.0722].reduce((sum, weight, index) => {
    const value = ((top[index] ?? NaN) * opacity + (bottom[index] ?? NaN) * (1 - opacity)) / 255;
    return sum + weight * (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4);
  }, 0);
}

/** From 1 to 21, of colours that may let `beneath` shine through. NaN for a colour that is given by its name. */
export function contrast(ink: string, fill: string, beneath: string): number {
  const ratio = (luminance(ink, beneath) + 0.05) / (luminance(fill, beneath) + 0.05);
  return Math.max(ratio, 1 / ratio);
}

/** For text on a colour that the user chose: the wanted ink if it can be read there, else white or black. */
export function inkOn(fill: string, wanted: PaletteKey, colors: Palette): PaletteKey {
  const inks: PaletteKey[] = [wanted, 'neutral0', 'neutral1000'];
  return inks.find(ink => contrast(colors[ink], fill, colors.background) >= 4.5) ?? wanted;
}
