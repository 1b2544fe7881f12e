export { PlaceholderScreen as PostDetailsScreen } from '@/kit';
