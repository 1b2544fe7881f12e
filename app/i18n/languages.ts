export const languages = ['en', 'it', 'fr', 'de', 'es'] as const;

/** The short code of an interface language. */
export type Language = (typeof languages)[number];

export const isLanguage = (code: unknown): code is Language => languages.some(language => language === code);

/** French counts everything below two as singular. Our own rule, because the phones' engine has no Intl.PluralRules. */
export function pluralForm(language: Language, count: number): 'one' | 'other' {
  const amount = Math.abs(count);
  return (language === 'fr' ? amount < 2 : amount === 1) ? 'one' : 'other';
}
