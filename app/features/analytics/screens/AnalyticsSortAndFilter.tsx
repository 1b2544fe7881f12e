export { PlaceholderScreen as AnalyticsSortAndFilter } from '@/foundation/kit';
