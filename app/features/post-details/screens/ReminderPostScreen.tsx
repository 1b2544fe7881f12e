export { PlaceholderScreen as ReminderPostScreen } from '@/kit';
