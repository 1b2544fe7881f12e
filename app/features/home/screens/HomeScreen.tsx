export { PlaceholderScreen as HomeScreen } from '@/kit';
