export { PlaceholderScreen as ToolsScreen } from '@/kit';
