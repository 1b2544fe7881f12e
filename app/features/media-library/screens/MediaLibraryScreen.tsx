export { PlaceholderScreen as MediaLibraryScreen } from '@/kit';
