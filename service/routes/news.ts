// The latest news, the search, and the workspace's saved queries.
import type { Article, NewsQuery } from '@/foundation/records';

import { is } from '../http/is';
import { find } from '../http/reply';
import { route } from '../http/route';
import { newsCategories } from '../seed/headlines';
import { stateOf, type Db, type WorkspaceRow } from '../state/db';
import { pageOf } from '../state/explore/articles';
import { latestNews, searchNews } from '../state/explore/news';

type SavedQuery = NewsQuery & { id: number };

const seededQueries: Omit<NewsQuery, 'id'>[] = [
  {
    name: 'Travel trends',
    keywords: 'travel trains hotel',
    domains: [],
    exclude_domains: [],
    language: 'en',
    sort: 'relevancy',
  },
  {
    name: 'Berge und Wetter',
    keywords: 'Gletscher Polarlichter',
    domains: [],
    exclude_domains: ['stadtbote.example.com'],
    language: 'de',
  },
];

export const queriesOf = stateOf((workspace: WorkspaceRow, db: Db): SavedQuery[] =>
  workspace.accounts.length === 0 ? [] : seededQueries.map(query => ({ ...query, id: db.nextId() })),
);

const narrowing = {
  date_from: is.optional(is.instant),
  date_to: is.optional(is.instant),
  language: is.optional(is.oneOf(['ar', 'de', 'en', 'es', 'fr', 'he', 'it', 'nl', 'no', 'pt', 'ru', 'se', 'zh'])),
  sort: is.optional(is.oneOf(['relevancy', 'publishedAt', 'popularity'])),
};

const domains = is.list(is.filled);
const body = { name: is.filled, keywords: is.filled, domains, exclude_domains: domains, ...narrowing };

export const newsRoutes = [
  route.workspace(
    'GET /api/v1/content/search',
    {
      query: {
        page: is.where(is.count, page => page > 0, 'counts from 1'),
        country: is.optional(is.matching(/^[A-Z]{2}$/)),
        category: is.optional(is.oneOf(newsCategories)),
        keywords: is.optional(is.text),
        domains: is.optional(domains),
        exclude_domains: is.optional(domains),
        ...narrowing,
      },
    },
    ({ db, query, member }): { items: Article[]; total_count: number } => {
      const { language } = member.user.settings;
      const found = query.country
        ? latestNews(db, query.country, query.category ?? 'general', language)
        : searchNews(db, query);
      return { items: pageOf(found, query.page - 1), total_count: found.length };
    },
  ),

  route.workspace('GET /api/v1/content_queries', {}, ({ workspace, db }) => queriesOf(workspace, db)),

  route.workspace('POST /api/v1/content_queries', { body }, (call): NewsQuery => {
    const query = { id: call.db.nextId(), ...call.body };
    queriesOf(call.workspace, call.db).push(query);
    return query;
  }),

  route.workspace('PUT /api/v1/content_queries/:id', { body }, (call): NewsQuery => {
    const queries = queriesOf(call.workspace, call.db);
    const stored = find(queries, call.params.id, 'Query');
    const query = { id: stored.id, ...call.body };
    queries[queries.indexOf(stored)] = query;
    return query;
  }),

  route.workspace('DELETE /api/v1/content_queries/:id', {}, ({ workspace, db, params }) => {
    const queries = queriesOf(workspace, db);
    queries.splice(queries.indexOf(find(queries, params.id, 'Query')), 1);
    return {};
  }),
];
