export { PlaceholderScreen as DraftDetailsScreen } from '@/foundation/kit';
