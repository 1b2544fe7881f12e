export { PlaceholderScreen as PostPreviewScreen } from '@/kit';
