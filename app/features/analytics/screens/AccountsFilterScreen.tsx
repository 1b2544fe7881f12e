export { PlaceholderScreen as AccountsFilterScreen } from '@/foundation/kit';
