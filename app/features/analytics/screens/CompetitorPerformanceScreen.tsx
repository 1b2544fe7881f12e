export { PlaceholderScreen as CompetitorPerformanceScreen } from '@/foundation/kit';
