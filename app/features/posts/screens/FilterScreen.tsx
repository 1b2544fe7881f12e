export { PlaceholderScreen as FilterScreen } from '@/kit';
