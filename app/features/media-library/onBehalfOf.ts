import type { AppThunk, RootState } from '@/core/hooks';
import { inWorkspace, type RequestAction, type ResultOf } from '@/core/request';
import { tusService, type UploadOwner } from '@/core/tusService';
import { getPostWorkspace } from '@/features/composer-state';
import type { Id } from '@/foundation/records';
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

interface Job {
  /** Aborted with the uploads of its owner, as the composer does when its post is cleared. */
  signal: AbortSignal;
  /** Of the owner's media when the job began. */
  workspaceId: Id | undefined;
  /** Whether the owner still waits for the result: not after an abort, nor once its media belong to another workspace. */
  isWanted: () => boolean;
}

/** Runs work that brings media and may outlast its sheet. */
export const onBehalfOf =
  <Outcome>(owner: UploadOwner, work: (job: Job) => Promise<Outcome>): AppThunk<Promise<Outcome>> =>
  (_dispatch, getState) => {
    const job = new AbortController();
    const { signal } = job;
    const workspaceId = getOwnersWorkspace(getState(), owner);
    const isWanted = () => !signal.aborted && sameId(workspaceId, getOwnersWorkspace(getState(), owner));
    tusService.setUpload(job, owner);
    return work({ signal, workspaceId, isWanted }).finally(() => tusService.removeUpload(job));
  };
