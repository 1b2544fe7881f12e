// Plays the GIF search service, which the app asks itself.
import { is } from '../http/is';
import { Reply } from '../http/reply';
import { route } from '../http/route';
import { gifUrl, type Motif } from '../pictures';
import { cycle } from '../seed/random';
import type { Db } from '../state/db';
import { randomToken } from '../state/sessions';

const moods: [title: string, motif: Motif][] = [
  ['Good morning', 'coffee'],
  ['Road trip', 'van'],
  ['Happy Friday', 'confetti'],
  ['Campfire', 'camp'],
  ['Wow', 'wow'],
  ['On our way', 'hikers'],
  ['Holiday mode', 'backpack'],
  ['Night train', 'train'],
  ['Northern lights', 'aurora'],
];

/** Too large for some networks by a wide margin, by a single byte, and of no known size. */
const oddSizes = new Map([
  [2, '21400000'],
  [3, '15728640'],
  [4, undefined],
]);

const gifs = Array.from({ length: 90 }, (_, index) => ({
  id: `gif${index + 1}`,
  title: `${cycle(moods, index)[0]} GIF ${index + 1}`,
  motif: cycle(moods, index)[1],
  size: oddSizes.has(index) ? oddSizes.get(index) : String(400_000 + index * 31_000),
}));

const query = {
  api_key: is.optional(is.text),
  q: is.optional(is.text),
  limit: is.optional(is.count),
  offset: is.optional(is.count),
};

const refusal = (status: number, msg: string) =>
  new Reply(status, { data: [], meta: { status, msg, response_id: '' } });

function answer(db: Db, asked: { api_key?: string; q?: string; limit?: number; offset?: number }) {
  const { api_key, q = '', limit = 25, offset = 0 } = asked;
  if (!api_key) return refusal(401, 'No API key found in request.');
  if (q.length > 50) return refusal(414, 'URI Too Long');

  const found = gifs.filter(({ title }) => title.toLowerCase().includes(q.toLowerCase()));
  const data = found.slice(offset, offset + limit).map(({ id, title, motif, size }) => ({
    id,
    title,
    images: {
      original: { url: gifUrl(db, motif, title, 320), size },
      fixed_height_small: { url: gifUrl(db, motif, title, 160) },
    },
  }));
  const pagination = { total_count: found.length, count: data.length, offset };
  return { data, pagination, meta: { status: 200, msg: 'OK', response_id: randomToken() } };
}

export const gifRoutes = [
  route.open('GET /giphy/v1/gifs/trending', { query }, call => answer(call.db, { ...call.query, q: '' })),
  route.open('GET /giphy/v1/gifs/search', { query }, call => answer(call.db, call.query)),
];
