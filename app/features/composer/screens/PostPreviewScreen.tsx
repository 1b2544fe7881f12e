export { PlaceholderScreen as PostPreviewScreen } from '@/foundation/kit';
