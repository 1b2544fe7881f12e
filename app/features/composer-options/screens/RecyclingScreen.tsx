export { PlaceholderScreen as RecyclingScreen } from '@/kit';
