import type { CropPreset, EditorSettings } from '@/device/imageEditor/messages';
import type { Palette, PaletteKey } from '@/foundation/theme';
import { AppStrings, translate, type TextKey } from '@/i18n';

/** Their labels are always English, on purpose. */
const cropPresets: readonly CropPreset[] = [
  { label: 'Custom' },
  { label: 'Square', ratio: 1 },
  { label: 'Landscape', ratio: 4 / 3 },
  { label: 'Portrait', ratio: 3 / 4 },
  { label: 'Facebook', ratio: 1.92 },
  { label: 'Instagram Portrait', ratio: 0.8 },
  { label: 'Instagram Landscape', ratio: 1.91 },
  { label: 'Instagram Story', ratio: 9 / 16 },
  { label: 'Twitter', ratio: 2 },
  { label: 'LinkedIn', ratio: 1.625 },
  { label: 'Pinterest', ratio: 2 / 3 },
  { label: 'Google Business Profile', ratio: 400 / 301 },
];

const stickers = ['😍', '😂', '😃', '🙏🏼', '👍🏼', '♥️'];

const inks: readonly [TextKey, PaletteKey][] = [
  [AppStrings.COLORS_WHITE, 'neutral0'],
  [AppStrings.COLORS_BLACK, 'neutral1000'],
  [AppStrings.COLORS_MAGENTA, 'red500'],
  [AppStrings.COLORS_YELLOW, 'yellow300'],
  [AppStrings.COLORS_GREEN, 'green500'],
  [AppStrings.COLORS_BLUE, 'blue500'],
];

export const editorSettings = (colors: Palette): EditorSettings => ({
  cropPresets,
  stickers,
  fontSize: '10%',
  inks: inks.map(([name, color]) => ({ name: translate(name), color: colors[color] })),
  colors: {
    background: colors.neutral1000,
    foreground: colors.neutral0,
    primary: colors.primary,
    onPrimary: colors.onPrimary,
  },
  texts: {
    presets: 'Crop Aspect Ratios',
    crop: translate(AppStrings.MEDIA_PHOTO_CROP),
    draw: translate(AppStrings.MEDIA_PHOTO_DRAW),
    text: translate(AppStrings.APP_EDITOR_TEXT),
    stickers: translate(AppStrings.MEDIA_PHOTO_STICKERS),
    textField: translate(AppStrings.MEDIA_PHOTO_WRITE),
    undo: translate(AppStrings.MEDIA_UNDO),
    remove: translate(AppStrings.PLACEHOLDERS_REMOVE),
    done: translate(AppStrings.PLACEHOLDERS_DONE),
    inks: translate(AppStrings.APP_COLOR),
    picture: translate(AppStrings.NEW_POST_PHOTO),
  },
});
