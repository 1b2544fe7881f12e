export { PlaceholderScreen as RecurringScreen } from '@/kit';
