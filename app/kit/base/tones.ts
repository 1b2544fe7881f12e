import type { PaletteKey } from '@/foundation/theme';

/** What a colour says, as a soft fill and an ink that can be read on it in both schemes. */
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
