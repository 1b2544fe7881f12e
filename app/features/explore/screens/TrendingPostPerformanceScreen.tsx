export { PlaceholderScreen as TrendingPostPerformanceScreen } from '@/kit';
