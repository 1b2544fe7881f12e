export { PlaceholderScreen as DraftsScreen } from '@/foundation/kit';
