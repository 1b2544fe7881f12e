export { PlaceholderScreen as ChangePasswordScreen } from '@/kit';
