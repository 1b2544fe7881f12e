import type { Language } from '../languages';
import { appTexts } from './app';
import english from './en.json';

export interface TextTable {
  readonly [level: string]: string | TextTable;
}

/** English is always at hand: it names the keys, and stands in for what another table lacks. */
const loaded: Partial<Record<Language, TextTable>> = { en: english };

const loaders = {
  it: () => import('./it.json'),
  es: () => import('./es.json'),
  fr: () => import('./fr.json'),
  de: () => import('./de.json'),
};

/** In the browser a table comes over the network, so this may reject; the next call tries again. */
export async function loadTable(language: Language): Promise<void> {
  if (language !== 'en') loaded[language] ??= (await loaders[language]()).default;
}

const ownTexts: Partial<Record<string, Record<Language, string>>> = appTexts;

/** The text as it stands in a language's table, with its placeholders and tags. */
export function storedText(language: Language, path: string): string | undefined {
  if (path.startsWith('app.')) return ownTexts[path.slice('app.'.length)]?.[language];
  let found: string | TextTable | undefined = loaded[language];
  for (const level of path.split('.')) found = typeof found === 'object' ? found[level] : undefined;
  return typeof found === 'string' ? found : undefined;
}
