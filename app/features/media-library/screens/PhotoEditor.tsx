export { PlaceholderScreen as PhotoEditor } from '@/foundation/kit';
