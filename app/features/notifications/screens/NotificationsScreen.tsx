export { PlaceholderScreen as NotificationsScreen } from '@/foundation/kit';
