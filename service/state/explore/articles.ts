import type { Article, PostLink } from '@/foundation/records';

import { pictureUrl, type Motif } from '../../pictures';
import { randomFrom } from '../../seed/random';
import { stateOf, type Db } from '../db';
import { iso } from '../time';

/** By address: what the composer's link card shows of an article. */
export const articleCardsOf = stateOf((_db: Db) => new Map<string, PostLink>());

const slugOf = (text: string) =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\u0300-\u036f]/g, '')
    .split(/[^a-z\d]+/)
    .filter(Boolean)
    .join('-');

export const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const mentions = (text: string, word: string) => text.toLowerCase().includes(word.trim().toLowerCase());

export const pageOf = <Item>(items: readonly Item[], index: number, size = 20) =>
  items.slice(index * size, (index + 1) * size);

interface Written {
  title: string;
  source: string;
  motif: Motif;
  /** The first part of the path in the article's address. */
  section: string;
  time: number;
}

/** Its address lies under example.com: the composer makes no link card for one on this machine. */
export function writeArticle(db: Db, { title, source, motif, section, time }: Written): Article & { url: string } {
  const url = `https://${slugOf(source)}.example.com/${section}/${slugOf(title)}`;
  const images = randomFrom(title).chance(0.75) ? [pictureUrl(db, motif, `press ${slugOf(title)}`, 480, 360)] : [];
  const description = `${title}. The whole story, from ${source}.`;
  articleCardsOf(db).set(url, { url, title, description, provider_display: source, images, default_image: 0 });
  return { url, title, images, published_at: iso(time), provider_display: source };
}
