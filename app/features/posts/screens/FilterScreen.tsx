export { PlaceholderScreen as FilterScreen } from '@/foundation/kit';
