export { PlaceholderScreen as RSSFilters } from '@/foundation/kit';
