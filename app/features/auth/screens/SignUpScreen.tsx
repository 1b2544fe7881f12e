export { PlaceholderScreen as SignUpScreen } from '@/foundation/kit';
