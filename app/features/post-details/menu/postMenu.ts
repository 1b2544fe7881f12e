import type { Post, Role, UserProfile } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';

/** The rows of a post's menu. They are not the keys of `editPostActions`: the two recycling rows end in "s" here. */
export type PostMenuKey =
  | 'use'
  | 'reuse'
  | 'share'
  | 'viewPost'
  | 'markAsInappropriate'
  | 'reportContent'
  | 'postNow'
  | 'markAsPosted'
  | 'edit'
  | 'editLabel'
  | 'delete'
  | 'reschedule'
  | 'scheduledToDraft'
  | 'editDate'
  | 'draftToScheduled'
  | 'editRecurringOptions'
  | 'editRecyclingOptions'
  | 'pauseRecyclingOptions'
  | 'resubmit';

/** Posts from analytics lack most of these. */
type MenuPost = Partial<
  Pick<Post, 'user' | 'state' | 'isComingRun' | 'scheduled_at' | 'post_link' | 'account' | 'approval_needed_by'>
>;
type MenuUser = Pick<UserProfile, 'id' | 'post_actions'>;

const looking: readonly PostMenuKey[] = ['reuse', 'share', 'viewPost'];
const editing: readonly PostMenuKey[] = ['edit', 'editLabel', 'delete'];

function mayAct(role: Role | undefined, user: MenuUser, isOwn: boolean): boolean {
  if (role === 'editor') return isOwn;
  if (role === 'client') return isOwn || user.post_actions === true;
  return role === 'owner' || role === 'admin';
}

function rowsByState(post: MenuPost, role: Role | undefined): readonly PostMenuKey[] {
  // No such post exists yet. `recycling` would not tell: the posts that earlier runs have made carry it too.
  if (post.isComingRun) return ['reuse'];
  if (post.state === 'published' && !post.post_link) return ['postNow', 'markAsPosted', 'reuse', ...editing];

  switch (post.state) {
    case 'scheduled':
      return ['postNow', 'reuse', 'reschedule', 'scheduledToDraft', ...editing, 'viewPost'];
    case 'draft': {
      const rows: PostMenuKey[] = ['use', ...editing, 'viewPost'];
      if (post.account) rows.push('editDate', 'postNow');
      if (post.scheduled_at) rows.push('draftToScheduled');
      return rows;
    }
    case 'failed':
      return ['postNow', 'reuse', 'reschedule', ...editing, 'viewPost'];
    case 'recurring':
      return ['editRecurringOptions', 'reuse', ...editing, 'viewPost'];
    case 'recycling':
    case 'recycling_paused':
      return ['editRecyclingOptions', 'pauseRecyclingOptions', 'reuse', ...editing, 'viewPost'];
    case 'scheduled_declined': {
      const approvesAs = role === 'owner' ? 'admin' : role;
      const isApprover = post.approval_needed_by?.some(approver => approver === approvesAs);
      return isApprover ? [...editing, 'viewPost'] : ['resubmit', ...editing, 'viewPost'];
    }
    default:
      return ['reuse', ...editing];
  }
}

function rowsFor(post: MenuPost, role: Role | undefined, user: MenuUser, isInsight: boolean): readonly PostMenuKey[] {
  const isOwn = sameId(user.id, post.user?.id);
  if (isInsight) {
    const rows: readonly PostMenuKey[] = user.post_actions === false ? ['viewPost'] : looking;
    return isOwn ? rows : [...rows, 'markAsInappropriate', 'reportContent'];
  }
  if (role === 'client' && user.post_actions === false) return [];
  return mayAct(role, user, isOwn) ? rowsByState(post, role) : looking;
}

/** The `items` that this user is offered on this post, in order. `isInsight`: the post comes from analytics. */
export function listPostActions<Item>(
  post: MenuPost,
  items: Readonly<Record<PostMenuKey, Item>>,
  role: Role | undefined,
  user: MenuUser,
  isInsight = false,
): Item[] {
  return rowsFor(post, role, user, isInsight).map(key => items[key]);
}
