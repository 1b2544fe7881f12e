import {
  CREATE_POST,
  EDIT_POST,
  GENERATE_POST_PREVIEW,
  NEW_POST_FAILURES,
  TOGGLE_EDITED_SUCCESS,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { jobRequest, request, type Trace } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type {
  AccountPreview,
  Bulk,
  Id,
  Place,
  Post,
  PostFailure,
  SubmissionPayload,
  Version,
} from '@/foundation/records';

export const createPost = (bulk: Bulk, trace?: Trace<Post>) =>
  jobRequest<SubmissionPayload>(CREATE_POST, {
    url: pathOf(endpoints.postsSchedule, bulk.url),
    method: httpMethods.post,
    data: { bulk },
    trace,
  });

/** The service leaves the saved `location` and `album_id` alone unless they are given. A null removes the location. */
export const editPost = (post: Version & { id: number }, location?: Place | null, album_id?: Post['album_id']) =>
  request<Post>(EDIT_POST, {
    url: pathOf(endpoints.posts, post.id),
    method: httpMethods.put,
    answer: 'record',
    data: { post: { ...post, location, album_id } },
  });

/** The answer is keyed by account. */
export const generatePreview = (bulk: Pick<Bulk, 'posts'>) =>
  request<Record<Id, AccountPreview | undefined>>(GENERATE_POST_PREVIEW, {
    url: endpoints.preview,
    method: httpMethods.post,
    answer: 'record',
    data: { bulk },
    isRepeatable: true,
  });

export const newPostSetFailures = (failures: PostFailure[] | null) => localAction(NEW_POST_FAILURES, { failures });

export const toggleEditedSuccess = (editedSuccessfully: boolean) =>
  localAction(TOGGLE_EDITED_SUCCESS, { editedSuccessfully });
