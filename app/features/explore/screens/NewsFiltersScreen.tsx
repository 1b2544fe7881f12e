export { PlaceholderScreen as NewsFiltersScreen } from '@/kit';
