export { PlaceholderScreen as SettingsScreen } from '@/foundation/kit';
