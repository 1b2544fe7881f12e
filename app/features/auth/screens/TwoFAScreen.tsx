export { PlaceholderScreen as TwoFAScreen } from '@/foundation/kit';
