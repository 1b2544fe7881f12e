export { PlaceholderScreen as CreateWorkspaceScreen } from '@/foundation/kit';
