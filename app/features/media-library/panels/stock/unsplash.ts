import { unsplash } from '@/foundation/config';
import type { Page } from '@/kit/list';
import { askOutside } from '../askOutside';

const PAGE_SIZE = 20;
/** The plain list tells no total. */
const LIST_LENGTH = 10_000;

interface Photo {
  id: string;
  description?: string | null;
  width?: number;
  height?: number;
  urls?: { small?: string };
  links?: { html: string; download_location?: string };
  user?: { name: string };
}

export interface StockPhoto extends Pick<Photo, 'id' | 'width' | 'height'> {
  name?: string;
  thumbnail?: string;
  /** The address where using the photo must be registered, which answers with the picture's own address. */
  url: string;
  /** The photographer's credit. */
  caption: string;
}

export interface PhotoSearch {
  query: string;
  orientation?: string;
  color?: string;
}

function toStockPhoto({ id, description, width, height, urls, links, user }: Photo): StockPhoto[] {
  if (!links?.download_location || !user) return [];
  const caption = `Photo by ${user.name} on Unsplash:\n\n${links.html}`;
  const name = description ?? undefined;
  return [{ id, name, thumbnail: urls?.small, url: links.download_location, caption, width, height }];
}

/** Without a search: the newest ones. Pages count from 1. */
export async function loadPhotos(search: PhotoSearch | undefined, page: number): Promise<Page<StockPhoto>> {
  const params = { page, per_page: PAGE_SIZE, ...search };
  const headers = { Authorization: `Client-ID ${unsplash.key}`, 'Accept-Version': 'v1' };
  const { results, total } = search
    ? await askOutside<{ results: Photo[]; total: number }>(`${unsplash.url}/search/photos`, params, headers)
    : { results: await askOutside<Photo[]>(`${unsplash.url}/photos`, params, headers), total: LIST_LENGTH };
  const hasMore = results.length > 0 && page * PAGE_SIZE < total;
  return { items: results.flatMap(toStockPhoto), total: hasMore ? Infinity : 0 };
}

/** What our service needs to fetch the photo. */
export const downloadOf = ({ url, name, caption }: StockPhoto) => ({
  url: `${url}${url.includes('?') ? '&' : '?'}client_id=${unsplash.key}`,
  name,
  caption,
  source: 'unsplash' as const,
});
