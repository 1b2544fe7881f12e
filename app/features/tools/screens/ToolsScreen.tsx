export { PlaceholderScreen as ToolsScreen } from '@/foundation/kit';
