export { PlaceholderScreen as CommentOverviewScreen } from '@/kit';
