export { PlaceholderScreen as MediaCollectionScreen } from '@/foundation/kit';
