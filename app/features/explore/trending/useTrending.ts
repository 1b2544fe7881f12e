import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { usePaging } from '@/kit/list';
import {
  getTrendingPosts,
  getTrendingPostsFilters,
  type TrendingOrder,
  type TrendingPlatform,
} from '../actions/trending';
import { getTrendingPostsSelector } from './selectors';
import { getDefaultTrendingChoice, type TrendingChoice } from './trendingChoice';

interface Question {
  sort: TrendingOrder;
  platform: TrendingPlatform;
  filters?: TrendingChoice;
}

export function useTrending(search: string) {
  const dispatch = useAppDispatch();
  const { language } = useTranslation();
  const defaults = useAppSelector(getDefaultTrendingChoice);
  const { posts, total } = useAppSelector(getTrendingPostsSelector);
  // Includes the blocked posts, as the total does.
  const count = useAppSelector(state => state.explore.trendingPosts?.posts.length);

  // Every choice loads the posts anew, even of what was chosen already.
  const [question, setQuestion] = useState<Question & { choices: number }>({
    sort: 'top',
    platform: 'all',
    choices: 0,
  });
  const choose = (changes: Partial<Question>) =>
    setQuestion(held => ({ ...held, ...changes, choices: held.choices + 1 }));
  const { sort, platform, filters = defaults, choices } = question;
  const categoryId = filters.category?.id;
  const subIds = filters.subcategories?.map(({ id }) => id) ?? [];

  const categories = usePaging({ query: language, load: () => dispatch(getTrendingPostsFilters(language)) });
  const pages = usePaging({
    query: [search, categoryId, subIds, choices],
    count,
    total,
    load: async page =>
      categoryId === undefined
        ? undefined
        : dispatch(getTrendingPosts(page, search, categoryId, subIds, sort, platform)),
  });

  // Until there is a category, the list shows how loading the categories goes.
  const list = categoryId === undefined ? { posts: [], paging: categories } : { posts: posts ?? [], paging: pages };
  return { ...list, sort, platform, filters, choose };
}
