// Keeps requests with the workspace that they are for, also when a tapped reminder switches to another one. The README
// beside this file tells when to use which, under "Which workspace".
import { useCallback, useState } from 'react';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { useAppDispatch, useAppSelector } from './hooks';
import type { RequestAction, ResultOf } from './request';
import type { AppThunk, RootState } from './store/types';
import type { UploadOwner } from './tusService';

/** The same request, sent to that workspace in place of the current one. */
export const inWorkspace = <Request extends RequestAction>(workspaceId: Id | undefined, request: Request): Request => ({
  ...request,
  payload: { ...request.payload, request: { ...request.payload.request, workspaceId } },
});

/** Sends a request and gives its result, as `dispatch` does. */
export type Send = <Request extends RequestAction>(request: Request) => Promise<ResultOf<Request>>;

interface FormWorkspace {
  /** The form makes something new: if it is opened during a switch, for the workspace that the user is switching to. */
  isNew?: boolean;
  /** For the second screen of a form: the workspace of the first. */
  workspaceId?: Id;
}

/**
 * For a form, or the screen of one record: the workspace in which it was opened. `send` sends requests there, also after
 * a switch. Unless `isCurrent`, the accounts and lists in the store are another workspace's.
 */
export function useFormWorkspace({ isNew, workspaceId: given }: FormWorkspace = {}) {
  const dispatch = useAppDispatch();
  const current = useAppSelector(state => state.auth.workspaceId);
  const entering = useAppSelector(state => state.workspaces.enteringId);
  const [awaited, setAwaited] = useState(isNew ? entering : undefined);
  const [workspaceId, setWorkspaceId] = useState(given ?? awaited ?? current);
  if (awaited !== undefined && awaited !== entering) {
    setAwaited(undefined);
    // The switch has ended. If it failed, the user is still in the old workspace, and so is the form. But if a tapped
    // reminder has begun a switch to a third one meanwhile, the form stays with the workspace that the user chose.
    if (entering === undefined) setWorkspaceId(current);
  }
  // Memoized for the effects that use it.
  const send: Send = useCallback(request => dispatch(inWorkspace(workspaceId, request)), [dispatch, workspaceId]);
  return { workspaceId, isCurrent: sameId(current, workspaceId), send };
}

const ownersInComposer: UploadOwner[] = ['composer', 'cover', 'followUpComment'];

/**
 * The workspace of this owner's media. For "composer", also that of the open post: a saved post that is being edited
 * stays in its own workspace when the user leaves that one.
 */
export const getWorkspaceOf = ({ auth, newPost }: RootState, owner: UploadOwner) =>
  (ownersInComposer.includes(owner) ? newPost.workspaceId : undefined) ?? auth.workspaceId;

/** Sends a request about this owner's media, or for "composer" about the open post, to the workspace that has them. */
export const sendFor =
  <Request extends RequestAction>(owner: UploadOwner, request: Request): AppThunk<Promise<ResultOf<Request>>> =>
  (dispatch, getState) =>
    dispatch(inWorkspace(getWorkspaceOf(getState(), owner), request));
