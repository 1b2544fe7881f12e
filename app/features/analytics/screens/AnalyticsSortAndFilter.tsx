export { PlaceholderScreen as AnalyticsSortAndFilter } from '@/kit';
