// RSS feeds, their automation and their stored articles.
import type { Article, RssFeed } from '@/foundation/records';

import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import type { MemberRow, WorkspaceRow } from '../state/db';
import { mentions, pageOf } from '../state/explore/articles';
import { automate } from '../state/explore/automation';
import { canBeTarget, feedsOf, gatherFeed, readNext } from '../state/explore/feeds';
import { startJob } from '../state/jobs';
import { accountsOf, demand, mayPost } from '../state/rights';

const keywords = is.where(is.list(is.filled), list => list.length <= 20, 'are more than 20');
const described = { name: is.filled, include_keywords: keywords, exclude_keywords: keywords };
const ids = { ids: is.list(is.id) };

const automation = {
  accounts: is.list(is.record({ id: is.id, label: is.optional(is.text) })),
  action: is.oneOf(['none', 'post_now', 'auto_schedule']),
  post_as_photo: is.flag,
  title_as_caption: is.flag,
  description_as_caption: is.flag,
  delay: is.record({ duration: is.between(0, 360), unit: is.oneOf(['Minute', 'Hour', 'Day', 'Week']) }),
};

const isFeedAddress = (url: string) => /^https?:\/\/[^\s/]+\.\S+$/i.test(url) && /rss|feed|atom|\.xml/i.test(url);

/** An account to which the feed already posts stays allowed, even if it could not be chosen any more. */
function checkTargets(
  workspace: WorkspaceRow,
  member: MemberRow,
  stored: RssFeed,
  sent: Pick<RssFeed, 'accounts' | 'action'>,
) {
  for (const { id } of sent.accounts) {
    const isKept = stored.accounts.some(target => target.id === id);
    if (!isKept) {
      const account = find(accountsOf(workspace, member), id, 'Account');
      if (!canBeTarget(account)) refuse(422, `A feed cannot post to ${account.name}.`);
    }
    const startsPosting = sent.action === 'post_now' && !(isKept && stored.action === 'post_now');
    if (startsPosting && member.access.get(Number(id))?.approval_needed) {
      refuse(422, 'A feed cannot post at once to an account on which you need approval.');
    }
  }
}

export const feedRoutes = [
  route.workspace('GET /api/v1/rss_feeds', {}, ({ workspace, db }) => feedsOf(workspace, db).map(feed => feed.record)),

  route.workspace('POST /api/v1/rss_feeds', { body: { ...described, url: is.filled } }, call => {
    const { db, body } = call;
    demand(mayPost(call.member));
    const feeds = feedsOf(call.workspace, db);
    return startJob(db, call.user, (): { payload: RssFeed[] } => {
      if (!isFeedAddress(body.url)) refuse(422, 'We could not find an RSS feed at this address.');
      if (feeds.some(({ record }) => record.url === body.url)) refuse(422, 'This RSS feed has already been added.');
      const feed = gatherFeed(db, body);
      feeds.push(feed);
      return { payload: [feed.record] };
    });
  }),

  route.workspace('PUT /api/v1/rss_feeds/:id', { body: { ...described, ...automation } }, (call): RssFeed => {
    const { workspace, member, body } = call;
    const { record } = find(feedsOf(workspace, call.db), call.params.id, 'Feed');
    demand(mayPost(member));
    checkTargets(workspace, member, record, body);
    return Object.assign(record, body, { accounts: body.accounts.map(({ id, label = '' }) => ({ id, label })) });
  }),

  route.workspace('POST /api/v1/rss_feeds/:id/sync', {}, (call): RssFeed => {
    const { db } = call;
    const feed = find(feedsOf(call.workspace, db), call.params.id, 'Feed');
    demand(mayPost(call.member));
    // Reads on until a headline passes the keywords, which may never happen.
    let article;
    for (let tries = 0; tries < 80 && !article; tries++) article = readNext(db, feed, db.now());
    if (article) automate(call, feed.record, article);
    return feed.record;
  }),

  route.workspace('DELETE /api/v1/rss_feeds/:id', {}, ({ workspace, member, db, params }) => {
    const feeds = feedsOf(workspace, db);
    const feed = find(feeds, params.id, 'Feed');
    demand(mayPost(member));
    feeds.splice(feeds.indexOf(feed), 1);
    return {};
  }),

  route.workspace(
    'GET /api/v1/rss_feeds/workspace_rss_items',
    {
      query: {
        page: is.count,
        search: is.optional(is.text),
        rss_feed_id: is.optional(is.id),
        used: is.optional(is.oneOf(['true', 'false'])),
      },
    },
    ({ workspace, db, query: { page, search = '', rss_feed_id, used } }): { rss_items: Article[]; total: number } => {
      const feeds = feedsOf(workspace, db);
      const found = (rss_feed_id === undefined ? feeds : [find(feeds, rss_feed_id, 'Feed')])
        .flatMap(feed => feed.articles)
        .filter(article => mentions(article.title, search) && (!used || used === String(article.used)))
        .sort((a, b) => b.published_at.localeCompare(a.published_at) || b.id - a.id);
      return { rss_items: pageOf(found, page), total: found.length };
    },
  ),

  route.workspace('DELETE /api/v1/rss_feeds/delete_rss_items', { body: ids }, ({ workspace, member, db, body }) => {
    demand(mayPost(member));
    const feeds = feedsOf(workspace, db);
    const deleted_ids = body.ids.filter(id => feeds.some(feed => feed.articles.some(article => article.id === id)));
    for (const feed of feeds) feed.articles = feed.articles.filter(({ id }) => !deleted_ids.includes(id));
    return { deleted_ids };
  }),

  route.workspace('PUT /api/v1/rss_feeds/mark_used_rss_items', { body: ids }, ({ workspace, member, db, body }) => {
    demand(mayPost(member));
    const articles = feedsOf(workspace, db).flatMap(feed => feed.articles);
    for (const article of body.ids.map(id => find(articles, id, 'Article'))) article.used = true;
    return {};
  }),
];
