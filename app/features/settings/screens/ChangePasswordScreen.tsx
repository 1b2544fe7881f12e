export { PlaceholderScreen as ChangePasswordScreen } from '@/foundation/kit';
