export { PlaceholderScreen as CreateWorkspaceNavigation } from '@/foundation/kit';
