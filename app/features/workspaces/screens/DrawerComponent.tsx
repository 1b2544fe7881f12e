export { PlaceholderScreen as DrawerComponent } from '@/foundation/kit';
