export { PlaceholderScreen as ExploreScreen } from '@/kit';
