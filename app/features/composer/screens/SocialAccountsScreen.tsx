export { PlaceholderScreen as SocialAccountsScreen } from '@/kit';
