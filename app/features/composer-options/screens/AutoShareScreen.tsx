export { PlaceholderScreen as AutoShareScreen } from '@/kit';
