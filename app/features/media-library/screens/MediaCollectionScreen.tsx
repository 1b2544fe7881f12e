export { PlaceholderScreen as MediaCollectionScreen } from '@/kit';
