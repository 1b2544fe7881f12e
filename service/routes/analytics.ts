/*
 * Answers questions about the posts, hashtags, authors and best times of a period. aboutEither
 * declares most routes in pairs, for the workspace and for one account, and turns a call into a
 * question that both forms share. The handlers choose the posts, own or competitors', and leave
 * counting, sorting and paging to the functions under state/analytics.
 */
import type { HashtagPage, MemberFigures, PostInsightsPage } from '@/foundation/records';

import { is, type Checked, type Shape } from '../http/is';
import { find } from '../http/reply';
import { route } from '../http/route';
import { bestTimesOf, chartDataOf, definitionsOf } from '../state/analytics/charts';
import { competitorsOf, postsOfCompetitor } from '../state/analytics/competitors';
import { groupBy } from '../state/analytics/groupBy';
import { hashtagsIn, listHashtags, listPosts, listQuery, pageOf, sortQuery } from '../state/analytics/lists';
import { ownPosts, periodQuery, type Question, questionOf, showInsight } from '../state/analytics/measured';
import { totalsOf } from '../state/analytics/postFigures';
import { accountsOf } from '../state/rights';

/** Declares the same question twice: about the whole workspace, and about one account. */
export function aboutEither<Area extends string, Leaf extends string, Query extends Shape>(
  area: Area,
  leaf: Leaf,
  further: Query,
  answer: (question: Question, query: Checked<Query>) => unknown,
) {
  // The period is spread last, so its checks would win over a key of the same name in further.
  const query = { ...further, ...periodQuery };
  const handle = (call: Parameters<typeof questionOf>[0] & { query: unknown; params: { accountId?: string } }) => {
    // The route has checked the query against the merged shape, but with a generic Query the type
    // is not inferred here, hence the cast.
    const asked = call.query as Checked<Query> & Checked<typeof periodQuery>;
    return answer(questionOf(call, asked, call.params.accountId), asked);
  };
  // The first path has no accountId, so questionOf receives undefined and the question covers the
  // workspace.
  return [
    route.workspace(`GET /api/v1/${area}/${leaf}` as const, { query }, handle),
    route.workspace(`GET /api/v1/${area}/:accountId/${leaf}` as const, { query }, handle),
  ];
}

const whoseQuery = { competitors: is.optional(is.text), competitor_id: is.optional(is.id) };

/** The own posts, those of all competitors, or those of one. */
function postsAsked(question: Question, { competitors, competitor_id }: Checked<typeof whoseQuery>) {
  // Only the exact text 'true' asks for competitors; without it a competitor_id has no effect.
  if (competitors !== 'true') return ownPosts(question);
  const all = competitorsOf(question, question.accounts);
  // Searches among the competitors of the accounts in question, so the id of any other is refused
  // as not found.
  const asked = competitor_id === undefined ? all : [find(all, competitor_id, 'Competitor')];
  return asked.flatMap(competitor => postsOfCompetitor(question, competitor));
}

/**
 * The overview shows this many hashtags, and a hashtag's best posts are twice as many.
 */
const BEST_FEW = 5;

export const analyticsRoutes = [
  route.workspace('GET /api/v1/analytics/charts', { query: { type: is.optional(is.oneOf(['home'])) } }, call => {
    const isHome = call.query.type === 'home';
    // Competitors are looked up for home alone; for the workspace's charts the flag stays false.
    const hasCompetitors = isHome && competitorsOf(call, accountsOf(call.workspace, call.member)).length > 0;
    return definitionsOf(call.db, isHome ? 'home' : 'workspace', hasCompetitors);
  }),

  route.workspace('GET /api/v1/analytics/charts/:type', {}, ({ db, params }) => definitionsOf(db, params.type)),

  ...aboutEither('analytics', 'chart_data', { chart_ids: is.list(is.text) }, (question, { chart_ids }) =>
    chartDataOf(question, chart_ids),
  ),

  ...aboutEither('analytics', 'best_times', whoseQuery, (question, query) =>
    bestTimesOf(question, postsAsked(question, query)),
  ),

  route.workspace(
    'GET /api/v1/analytics/members',
    { query: { ...periodQuery, account_id: is.optional(is.id) } },
    call => {
      // Posts without an author form a group of their own, which appears with an empty name and
      // picture.
      const byAuthor = groupBy(
        ownPosts(questionOf(call, call.query, call.query.account_id)),
        ({ post }) => post.author,
      );
      return Array.from(byAuthor, ([author, posts]): MemberFigures => {
        const { reach, engagement } = totalsOf(posts.map(({ counts }) => counts));
        // An author has one entry however many accounts they wrote for: posts on the pages 3, 3
        // and 5 give the ids 3 and 5.
        return {
          user: { name: author?.name ?? '', picture: author?.picture ?? '' },
          account_ids: [...new Set(posts.map(({ page }) => page.id))],
          posts: posts.length,
          reach,
          engagements: engagement,
        };
      }).sort((a, b) => b.posts - a.posts);
    },
  ),

  ...aboutEither(
    'analytics',
    'post_insights',
    { ...listQuery, ...whoseQuery, postType: is.optional(is.text) },
    (question, query): PostInsightsPage => {
      const posts = listPosts(postsAsked(question, query), query);
      // The total is counted before paging, so a reader can tell when the last page has come.
      return { posts: pageOf(posts, query.page).map(post => showInsight(question.db, post)), total: posts.length };
    },
  ),

  ...aboutEither(
    'analytics',
    'hashtag_insights',
    { ...listQuery, for_overview: is.optional(is.text) },
    (question, query): HashtagPage => {
      const isForOverview = query.for_overview === 'true';
      // The overview replaces the query by a fixed order, so a search or sorting sent along with
      // it has no effect.
      const records = listHashtags(question, isForOverview ? { sort_by: 'reach' } : query);
      // Even when five records are returned, total counts the whole list.
      return {
        records: isForOverview ? records.slice(0, BEST_FEW) : pageOf(records, query.page),
        total: records.length,
      };
    },
  ),

  ...aboutEither('analytics', 'hashtag_performing_posts', { ...sortQuery, hashtag: is.filled }, (question, query) => {
    // The wanted hashtag is put into lower case before it is compared, so asking for #Oslo looks
    // for #oslo.
    const tagged = ownPosts(question).filter(post => hashtagsIn(post).includes(query.hashtag.toLowerCase()));
    // Picks the first ten by reach and only then sorts them as asked. Sorting first would change
    // which posts appear, not just their order.
    const best = listPosts(tagged, { sort_by: 'reach' }).slice(0, 2 * BEST_FEW);
    return listPosts(best, query).map(post => showInsight(question.db, post));
  }),
];
