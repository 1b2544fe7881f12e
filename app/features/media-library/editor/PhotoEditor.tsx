export { PlaceholderScreen as PhotoEditor } from '@/kit';
