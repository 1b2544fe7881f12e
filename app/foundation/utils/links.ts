import type { Customizations, Provider } from '../records';
import { youtubeUrl } from '../config';
import { extractUrls } from '../text';

/** The first address in the text that is not excluded. */
export const checkLink = (text: string | null | undefined, excluded: readonly string[] = []) =>
  extractUrls(text).find(url => !excluded.includes(url));

/** The last address in the text. */
export const extractUrl = (text: string | null | undefined) => extractUrls(text).at(-1);

/** Whether the whole text is exactly one address. */
export function validateUrl(text: string) {
  // Half of a surrogate pair can't be encoded.
  if (/\p{Surrogate}/u.test(text)) return false;
  const encoded = encodeURI(text);
  const [first, ...others] = extractUrls(encoded);
  return first === encoded && others.length === 0;
}

/** The address with its forms under the other scheme and without one. */
export function getUrlOptions(url: string) {
  if (url.startsWith('www.')) return [url, `https://${url}`, `http://${url}`];
  const [, secure, rest] = /^http(s?):\/\/(.*)$/s.exec(url) ?? [];
  if (rest === undefined) return [url];
  return [url, rest, `${secure ? 'http' : 'https'}://${rest}`];
}

export const isYoutubeLink = (url: string | null | undefined) => url?.includes(youtubeUrl) ?? false;

/** Only a status post turns into a link post, and never by a link whose preview the user has removed. */
export function handleLinkPreview(
  text: string,
  customizations: Customizations,
  provider: Provider,
  onLink: (url: string) => void,
) {
  const version = customizations[provider];
  const url = version?.type === 'status' ? checkLink(text, version.blackListedLinks) : undefined;
  if (url) onLink(url);
}
