export { PlaceholderScreen as PostPerformanceScreen } from '@/foundation/kit';
