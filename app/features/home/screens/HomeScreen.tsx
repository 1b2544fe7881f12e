export { PlaceholderScreen as HomeScreen } from '@/foundation/kit';
