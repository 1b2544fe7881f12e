import type { PaletteKey } from '@/foundation/theme';

/** For each meaning of a colour, a soft fill and an ink that is readable on it in both schemes. */
export const tones = {
  neutral: { ink: 'textMuted', fill: 'highlight' },
  accent: { ink: 'link', fill: 'primarySoft' },
  success: { ink: 'successText', fill: 'successSoft' },
  warning: { ink: 'warningText', fill: 'warningSoft' },
  error: { ink: 'errorText', fill: 'errorSoft' },
  /** What comes back by itself, such as a recycled post. */
  teal: { ink: 'tealText', fill: 'tealSoft' },
  /** Over a picture. */
  scrim: { ink: 'onScrim', fill: 'scrim' },
} as const satisfies Record<string, { ink: PaletteKey; fill: PaletteKey }>;

export type Tone = keyof typeof tones;
