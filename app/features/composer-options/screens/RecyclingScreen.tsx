export { PlaceholderScreen as RecyclingScreen } from '@/foundation/kit';
