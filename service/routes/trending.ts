// Trending posts: the same for every workspace.
import type { TrendingPost } from '@/foundation/records';

import { is } from '../http/is';
import { route } from '../http/route';
import { mentions, pageOf } from '../state/explore/articles';
import { categoriesIn, trendingOf } from '../state/explore/trending';

export const trendingRoutes = [
  route.workspace(
    'GET /api/v1/trending_posts',
    {
      query: {
        page: is.count,
        category: is.optional(is.filled),
        subcategories: is.optional(is.list(is.filled)),
        sort_by: is.optional(is.oneOf(['top', 'latest'])),
        provider: is.optional(is.oneOf(['all', 'twitter', 'instagram'])),
        query: is.optional(is.text),
      },
    },
    (call): { posts: TrendingPost[]; total: number } => {
      const { page, category, subcategories, sort_by = 'top', provider = 'all', query = '' } = call.query;
      const posts = trendingOf(call.db)
        .filter(row => (!category || row.category === category) && (subcategories?.includes(row.subCategory) ?? true))
        .sort((a, b) => a[sort_by] - b[sort_by])
        .map(({ post }) => post)
        .filter(
          ({ details, text = '' }) => (provider === 'all' || provider === details?.provider) && mentions(text, query),
        );
      return { posts: pageOf(posts, page), total: posts.length };
    },
  ),

  route.workspace('GET /api/v1/trending_posts/configurations', {}, ({ header }) =>
    categoriesIn(is.language(header('language') ?? 'en_US', 'language')),
  ),
];
