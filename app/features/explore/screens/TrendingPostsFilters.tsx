export { PlaceholderScreen as TrendingPostsFilters } from '@/foundation/kit';
