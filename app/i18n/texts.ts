import { settings } from '@/device/settings';

import type { TextKey } from './keys';
import { type Language, pluralForm } from './languages';
import { storedText } from './tables';

/** What a text's placeholders show, by name. `count` also picks the plural form. */
export type TextValues = Readonly<Record<string, string | number | null | undefined>> & { readonly count?: number };

/** A stretch of a rich text, with the name of the tag around it, if any. */
export interface TextPart {
  text: string;
  tag?: string;
}

function lookUp(language: Language, key: TextKey, count: number | undefined) {
  const pluralText = count === undefined ? undefined : storedText(language, `${key}_${pluralForm(language, count)}`);
  return pluralText ?? storedText(language, key);
}

function template(language: Language, key: TextKey, values: TextValues | undefined) {
  return lookUp(language, key, values?.count) ?? lookUp('en', key, values?.count);
}

/** The handles that texts name belong to the build, so no caller has to pass them. */
function configuredValue(name: string) {
  switch (name) {
    case 'telegramBot':
      return settings.TELEGRAM_BOT_HANDLE;
    case 'blueskyHandle':
      return settings.BLUESKY_EXAMPLE_HANDLE;
    case 'blueskyDomain':
      return settings.BLUESKY_EXAMPLE_HANDLE.replace(/^[^.]*\./, '');
    default:
      return '';
  }
}

/** One pass, so that a value which looks like a placeholder stays as it is. */
function fill(text: string, values: TextValues | undefined) {
  return text.replace(/\{\{(\w+)\}\}/g, (_placeholder, name: string) =>
    String(values?.[name] ?? configuredValue(name)),
  );
}

/** A key without a text shows in brackets, so that the gap is seen. No key at all shows nothing. */
const missingText = (key: TextKey | undefined, fallback: string | undefined) => fallback ?? (key ? `[${key}]` : '');

export function plainText(language: Language, key: TextKey | undefined, values?: TextValues, fallback?: string) {
  const text = key && template(language, key, values);
  return text === undefined ? missingText(key, fallback) : fill(text, values);
}

/** Cuts at the tags first and inserts the values afterwards: a value may be a user's own words, and is never markup. */
export function richText(
  language: Language,
  key: TextKey | undefined,
  values?: TextValues,
  fallback?: string,
): TextPart[] {
  const text = key && template(language, key, values);
  if (text === undefined) return [{ text: missingText(key, fallback) }];

  // Splitting keeps both groups: plain text, tag, tagged text, plain text, ...
  const pieces = text.split(/<(\w+)>([^]*?)<\/\1>/);
  return pieces.flatMap((piece, index) => {
    if (index % 3 === 1 || !piece) return [];
    return { text: fill(piece, values), tag: index % 3 === 2 ? pieces[index - 1] : undefined };
  });
}
