import { CREATE_DRAFT, DELETE_DRAFT, EDIT_DRAFT, GET_DRAFTS } from '@/core/actionTypes';
import { traceDeletion } from '@/core/actions/posts';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { jobRequest, request, type Trace } from '@/core/request';
import type { Bulk, Id, Post, SubmissionPayload } from '@/foundation/records';

/** All public draft ideas, and the user's private ones. After a change, `isInitial` keeps the list in its place. */
export const getDrafts = (isInitial = false) =>
  request<{ posts: Post[] }>(GET_DRAFTS, {
    url: endpoints.posts,
    method: httpMethods.get,
    outdatedBy: [endpoints.posts],
    answer: 'record',
    params: { state: 'draft_ideas' },
    isInitial,
    sharesNewest: true,
  });

type DraftBulk = Pick<Bulk, 'url'> & { state: Post['state']; posts: { id: string; networks: object }[] };

/** A job that succeeds may still hold a refusal in its `failures`. */
export const createDraft = (bulk: DraftBulk, trace?: Trace<Post>) =>
  jobRequest<SubmissionPayload>(CREATE_DRAFT, {
    url: pathOf(endpoints.postsSchedule, bulk.url),
    method: httpMethods.post,
    data: { bulk },
    trace,
  });

/** The record is the body itself: any other post goes to this path inside `{ post }`. */
export const editDraft = (draft: { id: Id }) =>
  request<Post>(EDIT_DRAFT, {
    url: pathOf(endpoints.posts, draft.id),
    method: httpMethods.put,
    answer: 'record',
    data: draft,
  });

/** The service refuses with a success whose `deleted_ids` is empty. */
export const deleteDraft = (id: Id) =>
  request<{ deleted_ids?: Id[] }>(DELETE_DRAFT, {
    url: endpoints.posts,
    method: httpMethods.delete,
    answer: 'record',
    params: { post_ids: [id] },
    trace: traceDeletion(id),
  });
