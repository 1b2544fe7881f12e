import { giphy } from '@/foundation/config';
import type { Media } from '@/foundation/records';
import type { Page } from '@/kit/list';
import { askOutside } from '../askOutside';

const PAGE_SIZE = 15;
const MOST_GIFS = 60;
/** A longer one is refused. */
const LONGEST_TERM = 50;
const TWITTER_SIZE_LIMIT = 15 * 1024 * 1024;

interface Rendition {
  url?: string;
  /** Bytes, as a decimal text. */
  size?: string;
}

interface Answer {
  data: { id: string; title?: string; images?: { original?: Rendition; fixed_height_small?: Rendition } }[];
  pagination?: { total_count?: number };
  meta?: { response_id?: string };
}

export interface Gif {
  id: string;
  title?: string;
  media: Media & { url: string };
}

function toGif({ id, title, images }: Answer['data'][number]): Gif[] {
  const { url, size } = images?.original ?? {};
  if (!url) return [];
  const validity = {
    facebook: true,
    twitter: Number(size || NaN) < TWITTER_SIZE_LIMIT,
    linkedin: true,
    wordpress_basic: true,
    wordpress_oauth: true,
    telegram: true,
  };
  const thumbnail = images?.fixed_height_small?.url ?? url;
  return [{ id, title, media: { id: 'external', type: 'gif', thumbnail, path: url, url, validity } }];
}

/** Without a term: the trending ones. Pages count from 0. */
export async function loadGifs(term: string, page: number): Promise<Page<Gif>> {
  const offset = page * PAGE_SIZE;
  const { data, pagination, meta } = await askOutside<Answer>(`${giphy.url}/gifs/${term ? 'search' : 'trending'}`, {
    api_key: giphy.key,
    rating: 'pg',
    limit: PAGE_SIZE,
    offset,
    q: term.slice(0, LONGEST_TERM) || undefined,
  });
  // The service tells of its own outage with status 200 and no GIFs.
  if (!meta?.response_id) throw new Error('The GIF service is down');
  // Counted by the offset, not by the GIFs that are held, since duplicates are dropped.
  const hasMore = data.length > 0 && offset + PAGE_SIZE < Math.min(MOST_GIFS, pagination?.total_count ?? Infinity);
  return { items: data.flatMap(toGif), total: hasMore ? Infinity : 0 };
}
