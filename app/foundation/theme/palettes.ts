// No React here: tables and rules import this file directly and still run in plain Node.

export type Scheme = 'light' | 'dark';
export type Gradient = readonly [start: string, end: string];

const gradient = (start: string, end: string): Gradient => [start, end];

const shared = {
  neutral0: '#FFFFFF',
  neutral100: '#FAFAFA',
  neutral200: '#EEEEEE',
  neutral400: '#BDBDBD',
  neutral500: '#9E9E9E',
  neutral600: '#757575',
  neutral700: '#616161',
  neutral800: '#424242',
  neutral1000: '#000000',
  gray100: '#C0C2D1',
  gray300: '#737592',
  gray500: '#3E3E71',
  gray600: '#383769',
  gray700: '#302F5F',
  gray800: '#282654',
  red50: '#FBE4EE',
  red100: '#F6BBD6',
  red200: '#F28EBB',
  red300: '#EF609F',
  red400: '#ED3A89',
  red500: '#EC0173',
  red600: '#DA036F',
  red700: '#C40566',
  red800: '#AE0464',
  red900: '#88035A',
  blue100: '#B6DCF9',
  blue200: '#87C7F6',
  blue300: '#53B1F3',
  blue400: '#1DA0F2',
  blue500: '#0091F0',
  blue600: '#0083E2',
  blue700: '#0071D0',
  blue800: '#0060BE',
  blue900: '#00439F',
  green50: '#E3FFF0',
  green100: '#BAFFD8',
  green200: '#84FFBF',
  green300: '#00FFA2',
  green400: '#00FB88',
  green500: '#00F574',
  green600: '#00E368',
  green700: '#00CE59',
  green800: '#00BC4D',
  green900: '#009937',
  yellow50: '#FFF8DF',
  yellow100: '#FEEBAE',
  yellow200: '#FDDF79',
  yellow300: '#FCD33C',
  yellow400: '#FCC800',
  yellow500: '#FBBE00',
  yellow600: '#FCB000',
  yellow700: '#FD9C00',
  yellow800: '#FE8B00',
  yellow900: '#FF6900',
  platform100: '#AEEAE7',
  platform200: '#73DDD8',
  platform300: '#00CEC7',
  platform400: '#00C1B8',
  platform500: '#00B4A8',
  platform600: '#00A699',
  platform700: '#009587',
  platform800: '#008477',
  platform900: '#006757',
  darkMode100: '#83878A',
  darkMode200: '#42464E',
  darkMode300: '#3C3E44',
  darkMode400: '#2D3036',
  darkMode500: '#1B1D21',
  transparent: 'transparent',
  black: 'black',
  primary: '#00C2FF',
  primaryLight: '#62D57B',
  secondary: '#01E3CB',
  disabled: '#A0A0A0',
  disabledLight: '#EEEDEE',
  contentText: '#737373',
  shadowColor2: 'rgba(1, 194, 255, 0.2)',
  more_info_color_font: '#A8ACB6',
  labelTextColor: '#282654',
  gradientColors: gradient('#00C2FF', '#00FFA0'),
  gradientColorsVertical: gradient('#00FFA0', '#00C2FF'),
  gradientWhite: gradient('#FFFFFF', '#FFFFFF'),
};

const light = {
  background: '#FFFFFF',
  white: '#FFFFFF',
  neutral300: '#EEEEEE',
  neutral900: '#212121',
  gray25: '#F8F8F8',
  gray50: '#E6E7EC',
  gray200: '#989BB1',
  gray400: '#58597D',
  gray900: '#1A1642',
  blue50: '#E1F1FC',
  platform50: '#DFF6F6',
  cta: '#00C2FF',
  cardShadow: 'rgba(32, 32, 32, 0.1)',
  disabledCalendar: '#F8F8F8',
  darkModeBlue: '#E1F1FC',
  darkModeRed: '#FBE4EE',
  darkModeGreen: '#E3FFF0',
  darkModeYellow: '#FFF8DF',
};

const dark: typeof light = {
  background: '#1B1D21',
  white: '#1B1D21',
  neutral300: '#83878A',
  neutral900: '#F8F8F8',
  gray25: '#2D3036',
  gray50: '#3C3E44',
  gray200: '#83878A',
  gray400: '#83878A',
  gray900: '#F8F8F8',
  blue50: '#2D3036',
  platform50: '#00A699',
  cta: '#F8F8F8',
  cardShadow: 'transparent',
  disabledCalendar: '#2D3036',
  darkModeBlue: '#1DA0F24D',
  darkModeRed: '#ED3A8966',
  darkModeGreen: '#00FFA240',
  darkModeYellow: '#FF690059',
};

/**
 * Colours by what they are for. Reach for these first: every text role can be read (4.5:1) on `background`,
 * `surface` and `card`, which most steps of the ramps cannot in one scheme or the other.
 */
const lightRoles = {
  text: light.gray900,
  textMuted: light.gray400,
  placeholder: '#6B6D8A',
  /** The accent where it has to be read: links, text buttons, the icon of something chosen. */
  link: '#006C9E',
  errorText: shared.red700,
  successText: '#00752F',
  warningText: '#9A4E00',
  tealText: shared.platform900,
  /** Text and icons on `primary`, `secondary` and the gradients. */
  onPrimary: light.gray900,
  /** Text and icons on `scrim`. */
  onScrim: shared.neutral0,
  /** A quiet fill on the background: search bars, chips, tiles, shapes of what is loading. */
  surface: light.gray25,
  card: light.background,
  /** Beside the app's column in a wide window. */
  desk: '#F1F4F8',
  primarySoft: light.darkModeBlue,
  errorSoft: light.darkModeRed,
  successSoft: light.darkModeGreen,
  warningSoft: light.darkModeYellow,
  tealSoft: light.platform50,
  /** Dividers and the edges of cards. */
  border: light.gray50,
  /** The outline by which a control is recognised (3:1). */
  borderStrong: '#8A8CA5',
  /** Laid over a row under the finger or the mouse. */
  highlight: 'rgba(26, 22, 66, 0.06)',
  backdrop: 'rgba(16, 14, 40, 0.45)',
  /** Laid over a picture, under a text or an icon. */
  scrim: 'rgba(0, 0, 0, 0.6)',
};

const darkRoles: typeof lightRoles = {
  text: dark.gray900,
  textMuted: '#BCC0C9',
  placeholder: '#9A9EA6',
  link: '#3DD0FF',
  errorText: '#F7A3C8',
  successText: '#5CE8A4',
  warningText: shared.yellow300,
  tealText: shared.platform200,
  onPrimary: lightRoles.onPrimary,
  onScrim: lightRoles.onScrim,
  surface: dark.gray25,
  card: shared.darkMode400,
  desk: '#111215',
  primarySoft: dark.darkModeBlue,
  errorSoft: dark.darkModeRed,
  successSoft: dark.darkModeGreen,
  warningSoft: dark.darkModeYellow,
  tealSoft: '#00A69940',
  border: dark.gray50,
  borderStrong: shared.darkMode100,
  highlight: 'rgba(255, 255, 255, 0.08)',
  backdrop: 'rgba(0, 0, 0, 0.65)',
  scrim: lightRoles.scrim,
};

export type Palette = Readonly<typeof shared & typeof light & typeof lightRoles>;

/** The name of a single colour. Tables hold these, so that what they describe follows the scheme. */
export type PaletteKey = { [Key in keyof Palette]: Palette[Key] extends string ? Key : never }[keyof Palette];

export const themeColors: Record<Scheme, Palette> = {
  light: { ...shared, ...light, ...lightRoles },
  dark: { ...shared, ...dark, ...darkRoles },
};
