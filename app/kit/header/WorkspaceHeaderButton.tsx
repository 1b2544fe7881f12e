import { useAppSelector } from '@/core/hooks';
import { getCurrentWorkspace } from '@/core/selectors';
import { Avatar } from '../accounts/Avatar';

/** The picture of the current workspace. The press belongs to the `NavigationHeaderButtonsView` around it. */
export function WorkspaceHeaderButton() {
  const workspace = useAppSelector(getCurrentWorkspace);
  return <Avatar name={workspace?.name} picture={workspace?.picture} size={35} shape="square" />;
}
