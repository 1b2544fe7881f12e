import type { Article } from '@/foundation/records';

/** Only the articles of feeds have an id. */
export const articleKey = ({ id, url, title, published_at }: Article) => id ?? url ?? `${published_at} ${title}`;
