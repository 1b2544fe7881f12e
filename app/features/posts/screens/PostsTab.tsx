export { PlaceholderScreen as PostsTab } from '@/foundation/kit';
