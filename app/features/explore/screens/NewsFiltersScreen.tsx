export { PlaceholderScreen as NewsFiltersScreen } from '@/foundation/kit';
