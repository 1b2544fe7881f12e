export { PlaceholderScreen as ConnectThreadsScreen } from '@/foundation/kit';
