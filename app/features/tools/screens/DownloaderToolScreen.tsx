export { PlaceholderScreen as DownloaderToolScreen } from '@/kit';
