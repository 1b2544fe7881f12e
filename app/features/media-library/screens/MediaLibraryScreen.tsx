export { PlaceholderScreen as MediaLibraryScreen } from '@/foundation/kit';
