export { PlaceholderScreen as RSSFilters } from '@/kit';
