export { PlaceholderScreen as SelectAccountProviderScreen } from '@/foundation/kit';
