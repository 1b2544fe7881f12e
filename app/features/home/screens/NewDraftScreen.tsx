export { PlaceholderScreen as NewDraftScreen } from '@/kit';
