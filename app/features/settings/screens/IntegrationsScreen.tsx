export { PlaceholderScreen as IntegrationsScreen } from '@/kit';
