export { PlaceholderScreen as AccountReauthorization } from '@/foundation/kit';
