export { PlaceholderScreen as DownloaderToolScreen } from '@/foundation/kit';
