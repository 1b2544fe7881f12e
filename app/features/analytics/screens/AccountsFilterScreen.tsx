export { PlaceholderScreen as AccountsFilterScreen } from '@/kit';
