export { PlaceholderScreen as NewPostNavigation } from '@/kit';
