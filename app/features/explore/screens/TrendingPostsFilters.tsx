export { PlaceholderScreen as TrendingPostsFilters } from '@/kit';
