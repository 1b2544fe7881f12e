export { PlaceholderScreen as IntegrationsScreen } from '@/foundation/kit';
