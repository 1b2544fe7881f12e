export { PlaceholderScreen as AddCompetitorScreen } from '@/foundation/kit';
