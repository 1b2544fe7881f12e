export { PlaceholderScreen as PostsTab } from '@/kit';
