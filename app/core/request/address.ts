import type { Id } from '@/foundation/records';

type QueryValue = string | number | boolean | null | undefined;
export type QueryParams = Record<string, QueryValue | readonly QueryValue[]>;

const surrogates = /[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g;

/** A text cut in the middle of an emoji would make `encodeURIComponent` throw. */
const encode = (value: string | number | boolean) =>
  encodeURIComponent(String(value).replace(surrogates, found => (found.length === 2 ? found : '\uFFFD')));

/**
 * A path with further parts, each exactly one segment whatever it holds; an absent part is left out.
 * No encoding tames ".", ".." or an empty text: a request with one of them fails without being sent.
 */
export const pathOf = (base: string, ...parts: (Id | undefined)[]) =>
  [base, ...parts.filter(part => part !== undefined).map(part => encode(part) || '.')].join('/');

export const withoutQuery = (url: string) => url.replace(/[?#].*/s, '');

/**
 * A list becomes one `name[]=value` pair for each element; what has no value is left out. The brackets are encoded too:
 * a bare one makes iOS encode the whole query a second time.
 */
export const encodeQuery = (params: QueryParams) =>
  Object.entries(params)
    .flatMap(([name, value]) => {
      const key = encode(Array.isArray(value) ? `${name}[]` : name);
      return [value].flat().flatMap(element => (element == null ? [] : `${key}=${encode(element)}`));
    })
    .join('&');

/**
 * For a parameter that may hold a whole post. Servers refuse addresses longer than 8 KB, and a single letter can take nine
 * bytes in them.
 */
export const fitting = (text?: string | null) =>
  text && encodeQuery({ text }).length > 7000 ? text.slice(0, 750) : text;

export function addressOf(baseUrl: string, url: string, params: QueryParams = {}, plusForBlank = false) {
  if (/(^|\/)\.\.?(\/|$)/.test(withoutQuery(url))) throw new Error('A value in the path would lead to another path.');
  const query = plusForBlank ? encodeQuery(params).replaceAll('%20', '+') : encodeQuery(params);
  const address = `${baseUrl.replace(/\/+$/, '')}/${url.replace(/^\//, '')}`;
  return query ? `${address}${url.includes('?') ? '&' : '?'}${query}` : address;
}
