export { PlaceholderScreen as ExploreScreen } from '@/foundation/kit';
