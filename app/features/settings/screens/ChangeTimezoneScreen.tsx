export { PlaceholderScreen as ChangeTimezoneScreen } from '@/foundation/kit';
