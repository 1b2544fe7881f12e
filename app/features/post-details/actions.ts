// In the comment requests `accountId` is one of the workspace's accounts, through which the network is reached.
import {
  ADD_COMPETITORS_COMMENTS,
  ADD_COMPETITORS_REPLY,
  DELETE_COMPETITORS_COMMENTS,
  GET_COMPETITORS_COMMENTS,
  GET_COMPETITORS_REPLIES,
  REPORT_POST,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request, type Trace } from '@/core/request';
import type { Account, Id, Media, PostComment } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { comesFrom } from '@/foundation/text';

export interface CommentContent {
  text: string;
  media: Media | null;
}

const commentsOf = (postId: Id, ...rest: Id[]) => pathOf(endpoints.posts, postId, endpoints.comments, ...rest);

export const getCompetitorsComments = (postId: Id, accountId: Id | undefined) =>
  request<PostComment[]>(GET_COMPETITORS_COMMENTS, {
    url: commentsOf(postId),
    method: httpMethods.get,
    outdatedBy: [commentsOf(postId)],
    answer: 'list',
    params: { account_id: accountId },
  });

export const getCompetitorsReplies = (postId: Id, accountId: Id | undefined, commentId: Id, uri: string | undefined) =>
  request<PostComment[]>(GET_COMPETITORS_REPLIES, {
    url: commentsOf(postId, commentId, 'replies'),
    method: httpMethods.get,
    outdatedBy: [commentsOf(postId, commentId)],
    answer: 'list',
    params: { account_id: accountId, uri },
  });

/** A network may know the author by an id of its own, or only by name. */
const isBy = ({ id, social_id, name }: Account, author: PostComment['account'] | undefined) =>
  sameId(author?.id, id) || sameId(author?.id, social_id) || author?.name === name;

const traceIn = (
  list: ReturnType<typeof getCompetitorsComments>,
  author: Account,
  { text }: CommentContent,
  known?: readonly PostComment[],
): Trace<PostComment> => ({
  list: list.payload.request,
  known,
  find: comments =>
    (comments as PostComment[]).filter(comment => isBy(author, comment.account) && comesFrom(comment.text, text)),
  answer: ([data]) => ({ data }),
});

/** `known` are the post's comments, if they are loaded. */
export const addCompetitorComment = (
  postId: Id,
  account: Account,
  comment: CommentContent,
  known?: readonly PostComment[],
) =>
  request<PostComment>(ADD_COMPETITORS_COMMENTS, {
    url: commentsOf(postId, 'add_comment'),
    method: httpMethods.put,
    answer: 'record',
    data: { account_id: account.id, comment },
    trace: traceIn(getCompetitorsComments(postId, account.id), account, comment, known),
  });

/** `known` are the comment's replies, if they are loaded. */
export const addCompetitorReply = (
  postId: Id,
  commentId: Id,
  account: Account,
  reply: CommentContent,
  uri?: string,
  known?: readonly PostComment[],
) =>
  request<PostComment>(ADD_COMPETITORS_REPLY, {
    url: commentsOf(postId, commentId, 'add_reply'),
    method: httpMethods.put,
    answer: 'record',
    data: { account_id: account.id, reply, uri },
    trace: traceIn(getCompetitorsReplies(postId, account.id, commentId, uri), account, reply, known),
  });

export const deleteCompetitorComment = (postId: Id, accountId: Id | undefined, commentId: Id) =>
  request<{ comment_id: Id }>(DELETE_COMPETITORS_COMMENTS, {
    url: commentsOf(postId, commentId),
    method: httpMethods.delete,
    answer: 'record',
    params: { account_id: accountId },
  });

export const reportPost = (postId: Id, text: string) =>
  request(REPORT_POST, { url: endpoints.reportPost(postId), method: httpMethods.post, data: { text } });
