import type { Id } from '@/foundation/records';
import type { RequestAction } from './types';

/** The same request, sent to that workspace in place of the current one. */
export const inWorkspace = <Action extends RequestAction>(workspaceId: Id | undefined, action: Action): Action => ({
  ...action,
  payload: { ...action.payload, request: { ...action.payload.request, workspaceId } },
});
