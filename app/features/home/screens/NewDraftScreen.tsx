export { PlaceholderScreen as NewDraftScreen } from '@/foundation/kit';
