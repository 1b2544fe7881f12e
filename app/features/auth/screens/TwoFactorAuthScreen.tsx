export { PlaceholderScreen as TwoFactorAuthScreen } from '@/foundation/kit';
