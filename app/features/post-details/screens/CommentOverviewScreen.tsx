export { PlaceholderScreen as CommentOverviewScreen } from '@/foundation/kit';
