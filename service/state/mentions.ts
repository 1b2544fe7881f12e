import type { Note, NotificationRecord } from '@/foundation/records';

import type { Db, PostRow, UserRow, WorkspaceRow } from './db';
import { postsOf } from './rights';
import { notify } from './users';

const mention = /@mention\[([^[]*?)\]\((\d+)\)/g;

const mentionedIn = (text: string) => Array.from(text.matchAll(mention), ([, , id]) => Number(id));

export const mentionDetails = (
  workspace: WorkspaceRow,
  post: PostRow,
  author: UserRow,
  note: Note,
): NotificationRecord['details'] => ({
  title: `${author.name} mentioned you in ${workspace.name}`,
  description: note.text.replace(mention, '$1'),
  thumbnail: post.media?.[0]?.thumbnail,
  post_id: post.id,
  workspace_id: workspace.id,
});

/** Tells the members whom a note names, if they may see its post. After an edit, only the newly named are told. */
export function notifyMentioned(
  { db, workspace, user }: { db: Db; workspace: WorkspaceRow; user: UserRow },
  post: PostRow,
  note: Note,
  formerText = '',
) {
  const [named, told] = [mentionedIn(note.text), [user.id, ...mentionedIn(formerText)]];
  for (const member of workspace.members) {
    const { id } = member.user;
    if (!named.includes(id) || told.includes(id) || member.pending_invitation) continue;
    if (postsOf(workspace, member).includes(post))
      notify(db, member.user, 'post_note', mentionDetails(workspace, post, user, note));
  }
}
