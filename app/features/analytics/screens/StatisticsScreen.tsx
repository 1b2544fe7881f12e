export { PlaceholderScreen as StatisticsScreen } from '@/foundation/kit';
