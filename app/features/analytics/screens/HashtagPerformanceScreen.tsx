export { PlaceholderScreen as HashtagPerformanceScreen } from '@/foundation/kit';
