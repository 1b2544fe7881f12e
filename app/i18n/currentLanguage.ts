import type { TextKey } from './keys';
import type { Language } from './languages';
import { loadTable } from './tables';
import { plainText, type TextValues } from './texts';

export type Translate = (key: TextKey | undefined, options?: TextValues, fallback?: string) => string;

export interface Translation {
  readonly language: Language;
  readonly translate: Translate;
}

/** A new `translate` for each language: memoised components redraw their texts only when its identity changes. */
const translationFor = (language: Language): Translation => ({
  language,
  translate: (key, options, fallback) => plainText(language, key, options, fallback),
});

let current = translationFor('en');
let wanted: Language | undefined;
const listeners = new Set<() => void>();

export const currentTranslation = () => current;

export const currentLanguage = () => current.language;

/** For code outside components. What is drawn takes `translate` from `useTranslation`, or it misses a change. */
export const translate: Translate = (key, options, fallback) => current.translate(key, options, fallback);

export function onLanguageChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Loads the language's table, then switches every text at once. Never rejects: it tells whether the interface now
 * speaks that language, which it doesn't when the table failed to load or another language was asked for meanwhile.
 */
export async function changeLanguage(language: Language): Promise<boolean> {
  wanted = language;
  try {
    await loadTable(language);
  } catch {
    return false;
  }
  if (wanted === language && current.language !== language) {
    current = translationFor(language);
    listeners.forEach(listener => listener());
  }
  return current.language === language;
}
