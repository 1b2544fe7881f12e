export { PlaceholderScreen as AddMemberScreen } from '@/foundation/kit';
