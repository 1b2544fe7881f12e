export { PlaceholderScreen as CrispChatScreen } from '@/foundation/kit';
