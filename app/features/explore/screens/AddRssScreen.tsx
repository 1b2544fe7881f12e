export { PlaceholderScreen as AddRssScreen } from '@/foundation/kit';
