export { PlaceholderScreen as StatisticsScreen } from '@/kit';
