export { PlaceholderScreen as MediaLibraryDetails } from '@/foundation/kit';
