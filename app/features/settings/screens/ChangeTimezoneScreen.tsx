export { PlaceholderScreen as ChangeTimezoneScreen } from '@/kit';
