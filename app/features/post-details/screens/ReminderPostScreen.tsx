export { PlaceholderScreen as ReminderPostScreen } from '@/foundation/kit';
