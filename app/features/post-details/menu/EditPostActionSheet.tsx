import { useAppSelector } from '@/core/hooks';
import { getRole } from '@/core/selectors';
import type { Post } from '@/foundation/records';
import { ActionItem } from '@/kit';
import type { Flow } from './flows';
import { listPostActions } from './postMenu';
import { rowsOf } from './rows';

interface Props {
  post: Post;
  isInsight: boolean | undefined;
  onMethodSelected: (flow: Flow) => unknown;
}

/** The rows that the post's state and the user's role allow. */
export function EditPostActionSheet({ post, isInsight, onMethodSelected }: Props) {
  const role = useAppSelector(getRole);
  const user = useAppSelector(state => state.users.userProfile);
  const rows = user ? listPostActions(post, rowsOf(post), role, user, isInsight) : [];
  return rows.map(({ run, ...row }) => <ActionItem key={row.title} {...row} onPress={() => onMethodSelected(run)} />);
}
