export { PlaceholderScreen as ForgotPasswordScreen } from '@/foundation/kit';
