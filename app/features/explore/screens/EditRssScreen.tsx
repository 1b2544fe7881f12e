export { PlaceholderScreen as EditRssScreen } from '@/foundation/kit';
