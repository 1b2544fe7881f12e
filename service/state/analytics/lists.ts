// The three lists of the analytics: searched, sorted, and cut into pages.
import type { HashtagInsight } from '@/foundation/records';

import { is, type Checked } from '../../http/is';
import { competitorFigures } from './competitors';
import { groupBy } from './groupBy';
import { kindOf, ownPosts, type Measured, type Question } from './measured';
import { engagementOf, percentOf, sumOf, totalsOf } from './postFigures';

export const sortQuery = { sort_by: is.optional(is.text), sort_type: is.optional(is.oneOf(['ASC', 'DESC'])) };
export const listQuery = { ...sortQuery, page: is.count, query: is.optional(is.text) };

export type Order = Partial<Checked<typeof sortQuery>> & { query?: string };

const PAGE_SIZE = 20;

export const pageOf = <Item>(items: readonly Item[], page: number) =>
  items.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE);

export const matches = (text: string | undefined, query = '') =>
  (text ?? '').toLowerCase().includes(query.trim().toLowerCase());

/** Sorts by a field that `fieldsOf` gives. Equal items keep their order, and all do if the field is unknown. */
function sorted<Item>(items: readonly Item[], order: Order, fieldsOf: (item: Item, index: number) => object): Item[] {
  const { sort_by = 'scheduled_at', sort_type = 'DESC' } = order;
  const keyed = items.map((item, index) => {
    const fields: Partial<Record<string, unknown>> = { ...fieldsOf(item, index) };
    // Networks that count no reach are sorted by views.
    const key = fields[sort_by] ?? (sort_by === 'reach' ? fields.views : 0);
    return { item, key: typeof key === 'string' ? key : Number(key) || 0 };
  });
  const sign = sort_type === 'ASC' ? 1 : -1;
  return keyed.sort((a, b) => sign * (Number(a.key > b.key) - Number(a.key < b.key))).map(({ item }) => item);
}

export const listPosts = (posts: readonly Measured[], order: Order & { postType?: string }) =>
  sorted(
    posts.filter(
      one =>
        matches(one.post.text || one.post.excerpt, order.query) && (!order.postType || kindOf(one) === order.postType),
    ),
    order,
    one => ({ ...totalsOf([one.counts]), scheduled_at: one.time, postType: kindOf(one) }),
  );

export const hashtagsIn = ({ post }: Measured) => [...new Set(post.text?.toLowerCase().match(/#[\p{L}\p{N}_]+/gu))];

export function listHashtags(question: Question, order: Order): HashtagInsight[] {
  const posts = listPosts(ownPosts(question), {});
  const allEngagement = sumOf(posts, ({ counts }) => engagementOf(counts));
  const uses = posts.flatMap(post => hashtagsIn(post).map(hashtag => ({ hashtag, post })));

  const entries = Array.from(
    groupBy(uses, ({ hashtag }) => hashtag),
    ([hashtag, found]) => {
      const tagged = found.map(({ post }) => post);
      const totals = totalsOf(tagged.map(({ counts }) => counts));
      const record = {
        hashtag,
        posts: tagged.length,
        hashtag_score: percentOf(totals.engagement, allEngagement),
        ...totals,
        video_views: totals.video_views ?? undefined,
        reach_rate: totals.reach_rate ?? undefined,
        view_rate: totals.view_rate ?? undefined,
        recent_posts: tagged.slice(0, 3).map(({ post }) => ({ media: post.media })),
      };
      return { record, lastUse: tagged[0]?.time };
    },
  ).filter(({ record }) => matches(record.hashtag, order.query));

  return sorted(entries, order, ({ record, lastUse }) => ({ ...record, scheduled_at: lastUse })).map(
    ({ record }) => record,
  );
}

/** Their date is the order in which they were added. */
export const listCompetitors = (question: Question, order: Order) =>
  sorted(
    competitorFigures(question).filter(({ account }) => matches(account.name, order.query)),
    order,
    (competitor, index) => ({ ...competitor, scheduled_at: index }),
  );
