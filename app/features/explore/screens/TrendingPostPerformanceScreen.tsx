export { PlaceholderScreen as TrendingPostPerformanceScreen } from '@/foundation/kit';
