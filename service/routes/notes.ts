// The notes on a post, and its approval, which leaves one.
import type { Note } from '@/foundation/records';

import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import { awaitedAs } from '../state/approval';
import type { Db, MemberRow, PostRow } from '../state/db';
import { notifyMentioned } from '../state/mentions';
import { addNote, findPost, type PostCall } from '../state/posts';
import { demand } from '../state/rights';
import { showPost } from '../state/show';
import { notify } from '../state/users';

function findOwnNote(post: PostRow, { user }: MemberRow, id: string) {
  const note = find(post.notes, id, 'Note');
  demand(note.user_id === user.id && !note.automatic_text);
  return note;
}

function decide(call: PostCall & { db: Db }, verdict: 'approved' | 'declined', text: string) {
  const { db, workspace, member } = call;
  const post = findPost(call);
  if (!/pending|declined/.test(post.state)) refuse(422, 'This post does not wait for an approval.');
  const { approval_needed_by: needed = [], approved_by: given = [] } = post;
  const approver = awaitedAs(member, post);
  demand(approver !== undefined);

  const group = post.state.startsWith('recycling') ? 'recycling' : 'scheduled';
  if (verdict === 'declined') {
    post.state = `${group}_declined`;
  } else {
    post.approved_by = [...given, approver];
    const isLast = needed.every(role => post.approved_by?.includes(role));
    const approved = group === 'recycling' ? 'recycling' : 'scheduled_approved';
    post.state = isLast ? approved : `${group}_pending`;
  }

  if (post.author !== member.user) {
    const description = `${member.user.name} ${verdict} your post.`;
    const details = { title: `Post ${verdict}`, description, post_id: post.id, workspace_id: workspace.id };
    notify(db, post.author, `post_${verdict}`, details);
  }
  const automatic_text = `${member.user.name} ${verdict} this post`;
  const note = addNote(db, post, member.user, { text, reason: verdict, automatic_text });
  notifyMentioned({ db, workspace, user: member.user }, post, note);
  return { post: showPost(post), note };
}

const text = { body: { text: is.filled } };

export const noteRoutes = [
  route.workspace('GET /api/v1/notes', { query: { post_ids: is.list(is.id) } }, (call): Record<string, Note[]> =>
    Object.fromEntries(call.query.post_ids.map(id => [id, findPost({ ...call, params: { id: String(id) } }).notes])),
  ),

  route.workspace('POST /api/v1/posts/:id/notes', text, call => {
    const post = findPost(call);
    const note = addNote(call.db, post, call.user, call.body);
    notifyMentioned(call, post, note);
    return note;
  }),

  route.workspace('PATCH /api/v1/posts/:id/notes/:noteId', text, call => {
    const post = findPost(call);
    const note = findOwnNote(post, call.member, call.params.noteId);
    const formerText = note.text;
    notifyMentioned(call, post, Object.assign(note, call.body, { edited: true }), formerText);
    return note;
  }),

  route.workspace('DELETE /api/v1/posts/:id/notes/:noteId', {}, call => {
    const post = findPost(call);
    const note = findOwnNote(post, call.member, call.params.noteId);
    post.notes = post.notes.filter(other => other !== note);
    return note;
  }),

  route.workspace('PUT /api/v1/posts/:id/approve', {}, call => decide(call, 'approved', '')),

  route.workspace('PUT /api/v1/posts/:id/decline', text, call => decide(call, 'declined', call.body.text)),
];
