import type { Approver } from '@/foundation/records';

import type { Db, MemberRow, PostRow, WorkspaceRow } from './db';
import { manages, postsOf } from './rights';
import { notify } from './users';

/** The role in which this member still has to approve the post. Undefined if the post doesn't wait for them. */
export function awaitedAs(member: MemberRow, post: PostRow): Approver | undefined {
  const isTrusted = member.role === 'client' && member.access.get(post.account_id ?? 0)?.post_approval;
  if (!manages(member) && !isTrusted) return undefined;
  const role = manages(member) ? 'admin' : 'client';
  return post.approval_needed_by?.includes(role) && !post.approved_by?.includes(role) ? role : undefined;
}

/** Tells those who can approve a post that has just begun to wait. About any other post it tells nobody. */
export function notifyApprovers({ db, workspace }: { db: Db; workspace: WorkspaceRow }, post: PostRow) {
  if (!post.state.endsWith('_pending')) return;
  const reason = post.state === 'recycling_pending' ? 'recycle_pending_approval' : 'post_pending_approval';
  for (const member of workspace.members) {
    if (member.pending_invitation || member.user === post.author || !awaitedAs(member, post)) continue;
    if (!postsOf(workspace, member).includes(post)) continue;
    notify(db, member.user, reason, {
      title: 'A post waits for your approval',
      description: `${post.author.name} asks you to look at it.`,
      thumbnail: post.media?.[0]?.thumbnail,
      post_id: post.id,
      workspace_id: workspace.id,
    });
  }
}
