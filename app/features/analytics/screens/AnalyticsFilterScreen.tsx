export { PlaceholderScreen as AnalyticsFilterScreen } from '@/kit';
