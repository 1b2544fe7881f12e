import { useAppSelector } from '@/core/hooks';
import { findSelectedWorkspace } from '@/foundation/rules/members';
import { Avatar } from '../accounts/Avatar';

/** The picture of the current workspace. The press belongs to the `NavigationHeaderButtonsView` around it. */
export function WorkspaceHeaderButton() {
  const workspace = useAppSelector(state => findSelectedWorkspace(state.workspaces.workspaces, state.auth.workspaceId));
  return <Avatar name={workspace?.name} picture={workspace?.picture} size={35} shape="square" />;
}
