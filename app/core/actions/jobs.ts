import type { Id } from '@/foundation/records';
import { POLLING } from '../actionTypes';
import { endpoints, httpMethods } from '../endpoints';
import { jobRequest } from '../request';

/**
 * Follows a job that no request action has started, such as that of a finished upload. Its result is like that of any
 * request: a success holds what the job made in `payload.data`.
 */
export const longPoll = <Data = unknown>(jobId: Id, workspaceId?: Id) =>
  jobRequest<unknown, undefined, Data>(POLLING, {
    url: endpoints.longPolling(jobId),
    method: httpMethods.get,
    belongsTo: 'user',
    workspaceId,
  });
