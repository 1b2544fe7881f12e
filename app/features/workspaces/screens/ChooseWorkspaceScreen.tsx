export { PlaceholderScreen as ChooseWorkspaceScreen } from '@/foundation/kit';
