export { PlaceholderScreen as AddRssScreen } from '@/kit';
