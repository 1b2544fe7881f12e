export { PlaceholderScreen as EnableTwoFAScreen } from '@/foundation/kit';
