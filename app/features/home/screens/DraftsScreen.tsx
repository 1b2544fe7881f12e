export { PlaceholderScreen as DraftsScreen } from '@/kit';
