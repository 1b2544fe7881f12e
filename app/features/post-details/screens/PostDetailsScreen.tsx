export { PlaceholderScreen as PostDetailsScreen } from '@/foundation/kit';
