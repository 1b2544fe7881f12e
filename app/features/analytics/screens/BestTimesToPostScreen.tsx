export { PlaceholderScreen as BestTimesToPostScreen } from '@/foundation/kit';
