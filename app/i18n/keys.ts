import type { Translate } from './currentLanguage';
import type { TextTable } from './tables';
import english from './tables/en.json';

type Paths<Table> = {
  [Level in keyof Table & string]: Table[Level] extends string ? Level : `${Level}.${Paths<Table[Level]>}`;
}[keyof Table & string];

type WithoutPluralForm<Path> = Path extends `${infer Base}_${'one' | 'other'}` ? Base : Path;

type Underscored<Path extends string> = Path extends `${infer Head}.${infer Rest}`
  ? `${Head}_${Underscored<Rest>}`
  : Path;

/** The path of a text, such as "accounts.add_new_account". A plural pair goes by the path that its two forms share. */
export type TextKey = WithoutPluralForm<Paths<typeof english>>;

type Constants = { readonly [Key in TextKey as Uppercase<Underscored<Key>>]: Key };

function collectConstants(): Constants {
  const constants: Record<string, string> = {};
  const collect = (table: TextTable, pathPrefix: string, namePrefix: string) => {
    for (const [level, entry] of Object.entries(table)) {
      if (typeof entry === 'object') {
        collect(entry, `${pathPrefix}${level}.`, `${namePrefix}${level.toUpperCase()}_`);
      } else {
        const base =
          level.endsWith('_one') || level.endsWith('_other') ? level.slice(0, level.lastIndexOf('_')) : level;
        constants[namePrefix + base.toUpperCase()] = pathPrefix + base;
      }
    }
  };
  collect(english, '', '');
  return constants as Constants;
}

/** Every key under its path in upper case: `AppStrings.ACCOUNTS_ADD_NEW_ACCOUNT` is "accounts.add_new_account". */
export const AppStrings = collectConstants();

/**
 * The key for a name that only the service knows, such as a metric or a post's state. It may have no text: show it with
 * `translateName`. For a closed set of names write `members.${role}`, which the compiler checks.
 */
export const composedKey = (section: keyof typeof english, name: string) => `${section}.${name}` as TextKey;

/** A name that the service has added since reads plainly: "post_details.on_hold" as "On hold". */
export function translateName(translate: Translate, key: TextKey) {
  const words = key.slice(key.indexOf('.') + 1).replaceAll('_', ' ');
  return translate(key, undefined, words.charAt(0).toUpperCase() + words.slice(1));
}
