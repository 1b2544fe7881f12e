export { PlaceholderScreen as AutoShareScreen } from '@/foundation/kit';
