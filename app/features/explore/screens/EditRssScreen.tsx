export { PlaceholderScreen as EditRssScreen } from '@/kit';
