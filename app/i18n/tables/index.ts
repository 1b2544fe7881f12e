import type { Language } from '../languages';
import english from './en.json';

export interface TextTable {
  readonly [level: string]: string | TextTable;
}

/** English is always at hand: it names the keys, and stands in for what another table lacks. */
const loaded: Partial<Record<Language, TextTable>> = { en: english };

/** The compiler refuses a table that lacks an English key. */
const loaders: Record<Exclude<Language, 'en'>, () => Promise<{ default: typeof english }>> = {
  it: () => import('./it.json'),
  es: () => import('./es.json'),
  fr: () => import('./fr.json'),
  de: () => import('./de.json'),
};

/** In the browser a table comes over the network, so this may reject; the next call tries again. */
export async function loadTable(language: Language): Promise<void> {
  if (language !== 'en') loaded[language] ??= (await loaders[language]()).default;
}

/** The text as it stands in a language's table, with its placeholders and tags. */
export function storedText(language: Language, path: string): string | undefined {
  let found: string | TextTable | undefined = loaded[language];
  for (const level of path.split('.')) found = typeof found === 'object' ? found[level] : undefined;
  return typeof found === 'string' ? found : undefined;
}
