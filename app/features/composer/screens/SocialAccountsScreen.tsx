export { PlaceholderScreen as SocialAccountsScreen } from '@/foundation/kit';
