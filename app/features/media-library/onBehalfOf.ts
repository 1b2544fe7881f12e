import type { AppThunk, RootState } from '@/core/hooks';
import { inWorkspace, type RequestAction, type ResultOf } from '@/core/request';
import { tusService, type UploadOwner } from '@/core/tusService';
import { getPostWorkspace } from '@/features/composer-state';
import { sameId } from '@/foundation/rules/ids';

const ownersInComposer: UploadOwner[] = ['composer', 'cover', 'followUpComment'];

/** The workspace of this owner's media. For what belongs to the composer's post, that is the post's workspace. */
export const getOwnersWorkspace = (state: RootState, owner: UploadOwner) =>
  ownersInComposer.includes(owner) ? getPostWorkspace(state) : state.auth.workspaceId;

/** Sends a request about media of this owner. */
export const sendFor =
  <Action extends RequestAction>(owner: UploadOwner, request: Action): AppThunk<Promise<ResultOf<Action>>> =>
  (dispatch, getState) =>
    dispatch(inWorkspace(getOwnersWorkspace(getState(), owner), request));

/**
 * Runs work that brings media and may outlast its sheet. The result is wanted until the owner aborts its uploads, as
 * the composer does when its post is cleared, or until the owner's media belong to another workspace.
 */
export const onBehalfOf =
  <Outcome>(
    owner: UploadOwner,
    work: (isWanted: () => boolean, signal: AbortSignal) => Promise<Outcome>,
  ): AppThunk<Promise<Outcome>> =>
  (_dispatch, getState) => {
    const job = new AbortController();
    const workspaceId = getOwnersWorkspace(getState(), owner);
    tusService.setUpload(job, owner);
    const isWanted = () => !job.signal.aborted && sameId(workspaceId, getOwnersWorkspace(getState(), owner));
    return work(isWanted, job.signal).finally(() => tusService.removeUpload(job));
  };
