// Changing the content and the options of a saved post.
import type { Post } from '@/foundation/records';

import { is, isRecord } from '../http/is';
import { refuse } from '../http/reply';
import { route } from '../http/route';
import { albumFor } from '../state/accountOffers';
import { notifyApprovers } from '../state/approval';
import type { PostRow } from '../state/db';
import { postLabels, sentLabel } from '../state/labels';
import { contentOf, objectionTo, objectionToOptions, scheduleIn, versionFields } from '../state/postContent';
import { isIn } from '../state/postFilter';
import { album, autoDelete, comments, place, share, shareAmong } from '../state/postOptions';
import { accountOf, findOwnPost, type PostCall } from '../state/posts';
import { showPost } from '../state/show';

/** The app may also send old `share`, `delete` and `comments`. Only the requests under /callbacks change these. */
const editedPost = is.record({
  ...versionFields,
  labels: is.optional(is.list(sentLabel)),
  location: is.optional(is.nullable(place)),
  album_id: is.optional(is.nullable(album)),
});

/** Changes one option and answers with the post. */
function setOption(call: PostCall, option: Partial<PostRow>, accountId?: number): Post {
  const post = findOwnPost(call);
  if (accountId !== undefined && accountId !== post.account_id) refuse(422, 'The post belongs to another account.');
  return showPost(Object.assign(post, option));
}

export const postEditRoutes = [
  route.workspace('PUT /api/v1/posts/:id', {}, (call): Post => {
    const { db, workspace, uncheckedBody: body } = call;
    const post = findOwnPost(call);
    // A draft idea comes as the record itself.
    const { labels, location, album_id, ...sent } = editedPost(
      isRecord(body) && 'post' in body ? body.post : body,
      'post',
    );
    const content = contentOf(sent);
    const account = accountOf(workspace, post);

    const check = content.text === (post.text ?? '') ? objectionToOptions : objectionTo;
    const objection = account && !isIn('draft', post) && check(account, content);
    if (objection) refuse(422, objection);
    const albumId = albumFor(account, album_id);

    Object.assign(post, content, { details: { ...content.details, ...scheduleIn(post.details) } });
    if (labels) post.labels = postLabels(db, workspace, labels);
    // A missing key leaves the saved value, and null removes it.
    if (location !== undefined) post.location = location ?? undefined;
    if (album_id !== undefined) post.album_id = albumId;

    if (post.state === 'scheduled_declined' || post.state === 'recycling_declined') {
      post.state = post.state === 'scheduled_declined' ? 'scheduled_pending' : 'recycling_pending';
      post.approved_by = [];
      notifyApprovers(call, post);
    }
    return showPost(post);
  }),

  route.workspace(
    'PUT /api/v1/posts/:id/media_options',
    { body: { id: is.id, album_id: is.optional(is.nullable(album)) } },
    call => {
      const account = accountOf(call.workspace, findOwnPost(call));
      return setOption(call, { album_id: albumFor(account, call.body.album_id) }, call.body.id);
    },
  ),

  route.workspace('PUT /api/v1/callbacks/:id/delete', { body: { id: is.id, delete: is.optional(autoDelete) } }, call =>
    setOption(call, { delete: call.body.delete }, call.body.id),
  ),

  route.workspace('PUT /api/v1/callbacks/:id/share', { body: { share: is.optional(share) } }, call =>
    setOption(call, { share: shareAmong(call.workspace, call.member, call.body.share) }),
  ),

  route.workspace(
    'PUT /api/v1/callbacks/:id/comments',
    { body: { id: is.id, comments: is.optional(comments) } },
    call => setOption(call, { comments: call.body.comments }, call.body.id),
  ),
];
