export { PlaceholderScreen as AutoScheduleScreen } from '@/kit';
