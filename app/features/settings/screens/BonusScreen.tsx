export { PlaceholderScreen as BonusScreen } from '@/foundation/kit';
