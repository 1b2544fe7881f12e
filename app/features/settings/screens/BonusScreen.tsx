export { PlaceholderScreen as BonusScreen } from '@/kit';
