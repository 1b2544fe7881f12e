export { PlaceholderScreen as AutoScheduleScreen } from '@/foundation/kit';
