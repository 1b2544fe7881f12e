import type { TextKey, TextValues, Translate } from '@/i18n';

/**
 * The property `Name` as a text key, or as a ready text when `noTranslation` is set. So a text that is no key
 * compiles only with the flag.
 */
export type Caption<Name extends string> =
  | ({ noTranslation?: boolean } & { [Key in Name]?: TextKey | null })
  | ({ noTranslation: true } & { [Key in Name]?: string | null });

/** What a widget shows for a `Caption`. */
export function captionText(
  translate: Translate,
  caption: string | null | undefined,
  noTranslation: boolean | undefined,
  options?: TextValues,
): string {
  if (!caption) return '';
  return noTranslation ? caption : translate(caption as TextKey, options);
}
