export { PlaceholderScreen as ChangeEmailScreen } from '@/kit';
