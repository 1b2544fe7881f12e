export { PlaceholderScreen as ChangeEmailScreen } from '@/foundation/kit';
