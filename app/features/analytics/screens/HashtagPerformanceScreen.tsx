export { PlaceholderScreen as HashtagPerformanceScreen } from '@/kit';
