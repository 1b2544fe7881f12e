export { PlaceholderScreen as NewPostNavigation } from '@/foundation/kit';
