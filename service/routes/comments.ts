// The comments that a post has on its network, and the report of a post. Also for competitors' and trending posts,
// which the workspace does not hold.
import type { PostComment } from '@/foundation/records';

import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import { authorOf, commentOn, seedComments, type CommentRow } from '../seed/comments';
import { competitorPost } from '../state/analytics/competitors';
import { stateOf, type Db } from '../state/db';
import { trendingOf } from '../state/explore/trending';
import { sentMedium } from '../state/postContent';
import { accountOf, findPost, type PostCall } from '../state/posts';
import { accountsOf, demand, mayPost } from '../state/rights';

type Call = PostCall & { db: Db };

const commentsByPost = stateOf(() => new Map<string, CommentRow[]>());

/** The post's comments, through one of the member's accounts if one is named. */
function reach(call: Call, accountId: number | undefined) {
  const { db, workspace, member, params } = call;
  const through = accountId === undefined ? undefined : find(accountsOf(workspace, member), accountId, 'Account');
  const ownPost = workspace.posts.some(({ id }) => String(id) === params.id) ? findPost(call) : undefined;
  const publisher = ownPost && accountOf(workspace, ownPost);
  if (through && publisher && through.provider !== publisher.provider)
    refuse(422, 'This account is on another network.');

  const all = commentsByPost(workspace);
  const provider = (publisher ?? through)?.provider ?? 'facebook';
  const comments =
    all.get(params.id) ??
    seedComments(db, {
      postId: params.id,
      post:
        ownPost ??
        competitorPost(workspace, db, params.id) ??
        trendingOf(db).find(({ post }) => String(post.id) === params.id)?.post,
      provider,
      publisher,
      workspace,
    });
  all.set(params.id, comments);
  return comments;
}

function show({ replies: _replies, ...comment }: CommentRow, { member }: Call): PostComment {
  return { ...comment, can_delete: comment.can_delete && mayPost(member) };
}

function findParent(comments: CommentRow[], id: string, uri: string | undefined) {
  const parent = find(comments, id, 'Comment');
  if (uri !== parent.uri) refuse(422, 'The network does not know this comment.');
  return parent;
}

const content = is.where(
  is.record({ text: is.text, media: is.optional(is.nullable(sentMedium)) }),
  ({ text, media }) => text.trim() !== '' || Boolean(media),
  "can't be blank",
);

function add(call: Call, list: CommentRow[], accountId: number, { text, media }: ReturnType<typeof content>) {
  demand(mayPost(call.member));
  const account = find(accountsOf(call.workspace, call.member), accountId, 'Account');
  const attached = media ? { ...media, uploadInfo: undefined } : null;
  const comment = commentOn(call.db, call.params.id, authorOf(account), { text, media: attached, can_delete: true });
  list.push(comment);
  return show(comment, call);
}

const reader = { account_id: is.optional(is.id) };
const uri = is.optional(is.text);

export const commentRoutes = [
  route.workspace('GET /api/v1/posts/:id/comments', { query: reader }, call =>
    reach(call, call.query.account_id).map(comment => show(comment, call)),
  ),

  route.workspace('GET /api/v1/posts/:id/comments/:commentId/replies', { query: { ...reader, uri } }, call =>
    findParent(reach(call, call.query.account_id), call.params.commentId, call.query.uri).replies.map(reply =>
      show(reply, call),
    ),
  ),

  route.workspace(
    'PUT /api/v1/posts/:id/comments/add_comment',
    { body: { account_id: is.id, comment: content } },
    call => add(call, reach(call, call.body.account_id), call.body.account_id, call.body.comment),
  ),

  route.workspace(
    'PUT /api/v1/posts/:id/comments/:commentId/add_reply',
    { body: { account_id: is.id, reply: content, uri } },
    call => {
      const parent = findParent(reach(call, call.body.account_id), call.params.commentId, call.body.uri);
      return add(call, parent.replies, call.body.account_id, call.body.reply);
    },
  ),

  route.workspace('DELETE /api/v1/posts/:id/comments/:commentId', { query: { account_id: is.id } }, call => {
    const comments = reach(call, call.query.account_id);
    const lists = [comments, ...comments.map(({ replies }) => replies)];
    const comment = find(lists.flat(), call.params.commentId, 'Comment');
    demand(show(comment, call).can_delete);
    const list = lists.find(one => one.includes(comment));
    list?.splice(list.indexOf(comment), 1);
    return { comment_id: comment.id };
  }),

  route.workspace('POST /api/v1/posts/:id/report', { body: { text: is.filled } }, () => ({})),
];
