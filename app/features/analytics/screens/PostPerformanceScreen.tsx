export { PlaceholderScreen as PostPerformanceScreen } from '@/kit';
