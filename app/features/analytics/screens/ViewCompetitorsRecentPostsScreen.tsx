export { PlaceholderScreen as ViewCompetitorsRecentPostsScreen } from '@/kit';
