export { PlaceholderScreen as NotificationsScreen } from '@/kit';
