import type { PaletteKey } from '../theme';

const color = 'blue300' satisfies PaletteKey;

/**
 * The marked parts of a post's text, in the order in which they are looked for. The link pattern is global and
 * shared: use it with `matchAll` or `replace`, never with `test` or `exec`, which keep their place between calls.
 */
export const mentionsPartTypes = [
  { kind: 'mention', trigger: '@', color },
  { kind: 'hashtag', pattern: /\B(#[a-zA-Z]+\b)(?!;)/, color },
  {
    kind: 'link',
    pattern:
      /(https?:\/\/|www\.)[-a-zA-Z0-9@:%._+~#=]{1,256}\.(xn--)?[a-z0-9-]{2,20}\b([-a-zA-Z0-9@:%_+[\],.~#?&/=]*[-a-zA-Z0-9@:%_+\]~#?&/=])*/gi,
    color,
  },
] as const;
