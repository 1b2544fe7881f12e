export { PlaceholderScreen as BestTimesToPostScreen } from '@/kit';
