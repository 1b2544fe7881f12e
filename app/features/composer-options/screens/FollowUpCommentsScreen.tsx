export { PlaceholderScreen as FollowUpCommentsScreen } from '@/kit';
