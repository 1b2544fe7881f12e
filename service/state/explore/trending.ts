import type { Media, TrendingCategory, TrendingPost } from '@/foundation/records';

import { pictureUrl } from '../../pictures';
import { cycle, randomFrom } from '../../seed/random';
import { motifAbout } from '../../seed/subjects';
import { authors, categories, nameLanguages, subCategories } from '../../seed/trending';
import { countsOf, metricsOf } from '../analytics/postFigures';
import { stateOf, type Db } from '../db';
import { hour, iso } from '../time';

/** Far above the ids of rows, and the same on every run: a phone remembers what it has blocked. */
const FIRST_POST_ID = 9_000_000;
const FIRST_MEDIUM_ID = 9_100_000;
const FIRST_AUTHOR_ID = 9_200_000;
const POSTS_PER_CATEGORY = 48;

const nameIn = (language: string, names: string) => cycle(names.split(' | '), nameLanguages.indexOf(language));
const idOf = (names: string) => nameIn('en_US', names);
const subIdOf = (category: string, names: string) => `${idOf(category)}: ${idOf(names)}`;

export const categoriesIn = (language: string): TrendingCategory[] =>
  categories.map(([category]) => ({
    category: { id: idOf(category), name: nameIn(language, category) },
    sub_categories: subCategories.map(({ names }) => ({ id: subIdOf(category, names), name: nameIn(language, names) })),
  }));

function contentOf(
  db: Db,
  number: number,
  kind: string,
  subject: string,
): Pick<TrendingPost, 'type' | 'media' | 'link'> {
  const id = FIRST_MEDIUM_ID + number;
  const picture = pictureUrl(db, motifAbout(subject), `${subject} ${number}`, 480);
  const thumbnails = [{ small: picture, real: picture }];
  const medium: Media =
    kind === 'video'
      ? {
          id,
          type: 'video',
          path: `${db.origin}/clips/fjord.mp4`,
          thumbnails,
          default_thumbnail: 0,
          width: 640,
          height: 360,
        }
      : { id, type: 'photo', path: picture, thumbnail: picture, width: 480, height: 480 };

  if (kind === 'status') return { type: 'status', media: [] };
  if (kind !== 'link') return { type: medium.type, media: [medium] };
  const url = `https://stories.example.com/${subject.replaceAll(' ', '-')}`;
  return { type: 'link', link: { url, title: `All about ${subject}`, images: [picture], default_image: 0 } };
}

function trendingRow(db: Db, [category, subjects]: (typeof categories)[number], index: number, number: number) {
  const random = randomFrom(`trending ${number}`);
  const { names, phrases } = cycle(subCategories, index);
  const subject = cycle(subjects.split(', '), index);
  const provider = random.chance(0.6) ? 'twitter' : 'instagram';
  const kind = random.pick(
    provider === 'twitter' ? ['status', 'status', 'photo', 'link', 'video'] : ['photo', 'photo', 'video'],
  );
  const name = cycle(authors, index);
  // Instagram doesn't tell whose a post is.
  const hasAuthor = provider === 'twitter' && index % 11 !== 10;
  const age = random.below(72) * hour;
  const followers = random.between(200_000, 4_000_000);
  const counts = countsOf({ key: `${number}`, provider, followers, date: iso(0), isVideo: kind === 'video' });
  const {
    likes = null,
    comments = null,
    shares = null,
    reach_rate = null,
    engagement_rate = null,
  } = metricsOf(db, counts);

  const post: TrendingPost = {
    id: FIRST_POST_ID + number,
    account_type: provider === 'twitter' ? 'twitter' : 'ig_business',
    text: cycle(phrases, Math.floor(index / subCategories.length)).replace('%s', subject),
    ...contentOf(db, number, kind, subject),
    details: {
      provider,
      account: hasAuthor
        ? { id: FIRST_AUTHOR_ID + authors.indexOf(name), name, picture: pictureUrl(db, 'person', name) }
        : undefined,
    },
    post_link: `https://${provider}.example.com/posts/${FIRST_POST_ID + number}`,
    analytics: { likes: index % 9 === 8 ? null : likes, comments, shares, reach_rate, engagement_rate },
  };
  return { post, category: idOf(category), subCategory: subIdOf(category, names), top: -counts.likes, latest: age };
}

/** `top` and `latest` are the ranks for the two orders: lowest first. */
export const trendingOf = stateOf((db: Db) =>
  categories.flatMap((category, position) =>
    Array.from({ length: POSTS_PER_CATEGORY }, (_, index) =>
      trendingRow(db, category, index, position * POSTS_PER_CATEGORY + index),
    ),
  ),
);
