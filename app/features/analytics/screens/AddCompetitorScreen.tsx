export { PlaceholderScreen as AddCompetitorScreen } from '@/kit';
