export { PlaceholderScreen as EmailConfirmationScreen } from '@/foundation/kit';
