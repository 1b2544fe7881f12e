export { PlaceholderScreen as CreateQueryScreen } from '@/foundation/kit';
