export { PlaceholderScreen as RecurringScreen } from '@/foundation/kit';
