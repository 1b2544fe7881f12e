export { PlaceholderScreen as AddNewAccountScreen } from '@/foundation/kit';
