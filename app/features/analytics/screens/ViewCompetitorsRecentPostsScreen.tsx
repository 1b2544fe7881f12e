export { PlaceholderScreen as ViewCompetitorsRecentPostsScreen } from '@/foundation/kit';
