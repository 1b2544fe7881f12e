export { PlaceholderScreen as MediaLibraryDetails } from '@/kit';
