export { PlaceholderScreen as AnalyticsFilterScreen } from '@/foundation/kit';
