export { PlaceholderScreen as FollowUpCommentsScreen } from '@/foundation/kit';
