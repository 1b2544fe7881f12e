export { PlaceholderScreen as CompetitorPerformanceScreen } from '@/kit';
