// Link cards, made up from the address alone unless it is that of an article: nothing is fetched.
import type { PostLink } from '@/foundation/records';

import { is } from '../http/is';
import { route } from '../http/route';
import { pictureUrl } from '../pictures';
import { motifAbout } from '../seed/subjects';
import type { Db } from '../state/db';
import { articleCardsOf } from '../state/explore/articles';

/** "/journal/nordic-summer.html" is called "Nordic summer". */
function titleOf({ pathname, hostname }: URL) {
  const page = pathname.split('/').findLast(part => /[a-z]{3}/i.test(part) && !part.includes('%'));
  const words = (page ?? hostname.replace(/^www\./, '')).replace(/\.\w+$/, '').replace(/[-_+.]+/g, ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** An address with "missing" in it cannot be read, and one with "plain" has no pictures. */
function cardFor(db: Db, original_url: string): PostLink {
  const written = original_url.trim();
  const whole = /^[a-z]+:\/\//i.test(written) ? written : `https://${written}`;
  const address = URL.canParse(whole) ? new URL(whole) : undefined;
  const isPage = address && /^https?:$/.test(address.protocol) && address.hostname.includes('.') && !/\s/.test(written);
  if (!isPage || written.includes('missing')) return { url: original_url, original_url, type: 'error' };

  const ofArticle = articleCardsOf(db).get(written);
  if (ofArticle) return { ...ofArticle, original_url };

  const title = titleOf(address);
  const pictures = written.includes('plain') ? [] : [1, 2, 3];
  return {
    url: address.href,
    original_url,
    title,
    description: `${title}: stories, pictures and practical advice, from people who have been there.`,
    provider_display: address.hostname.replace(/^www\./, ''),
    images: pictures.map(number => pictureUrl(db, motifAbout(title), `${title} ${number}`, 960, 540)),
    default_image: 0,
  };
}

export const linkRoutes = [
  route.workspace('POST /api/v1/posts/links', { body: { url: is.text } }, ({ db, body }) => ({
    link: cardFor(db, body.url),
  })),
];
