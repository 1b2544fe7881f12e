export { PlaceholderScreen as CreateQueryScreen } from '@/kit';
