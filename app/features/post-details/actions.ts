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
import { request } from '@/core/request';
import type { Id, Media, PostComment } from '@/foundation/records';

export interface CommentContent {
  text: string;
  media: Media | null;
}

const commentsOf = (postId: Id, ...rest: Id[]) => pathOf(endpoints.posts, postId, endpoints.comments, ...rest);

export const getCompetitorsComments = (postId: Id, accountId: Id | undefined) =>
  request<PostComment[]>(GET_COMPETITORS_COMMENTS, {
    url: commentsOf(postId),
    method: httpMethods.get,
    answer: 'list',
    params: { account_id: accountId },
  });

export const getCompetitorsReplies = (postId: Id, accountId: Id | undefined, commentId: Id, uri: string | undefined) =>
  request<PostComment[]>(GET_COMPETITORS_REPLIES, {
    url: commentsOf(postId, commentId, 'replies'),
    method: httpMethods.get,
    answer: 'list',
    params: { account_id: accountId, uri },
  });

export const addCompetitorComment = (postId: Id, accountId: Id, comment: CommentContent) =>
  request<PostComment>(ADD_COMPETITORS_COMMENTS, {
    url: commentsOf(postId, 'add_comment'),
    method: httpMethods.put,
    answer: 'record',
    data: { account_id: accountId, comment },
  });

export const addCompetitorReply = (postId: Id, commentId: Id, accountId: Id, reply: CommentContent, uri?: string) =>
  request<PostComment>(ADD_COMPETITORS_REPLY, {
    url: commentsOf(postId, commentId, 'add_reply'),
    method: httpMethods.put,
    answer: 'record',
    data: { account_id: accountId, reply, uri },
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
