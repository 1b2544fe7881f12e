export { PlaceholderScreen as SocialAccountSettingsNavigation } from '@/foundation/kit';
