export { PlaceholderScreen as DraftDetailsScreen } from '@/kit';
