import type { AppThunk } from '@/core/hooks';
import { tusService, type UploadOwner } from '@/core/tusService';
import { getWorkspaceOf } from '@/core/whichWorkspace';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';

interface Job {
  /** Aborted with the uploads of its owner, as the composer does when its post is cleared. */
  signal: AbortSignal;
  /** The workspace of the owner's media when the job began. */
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
    const workspaceId = getWorkspaceOf(getState(), owner);
    const isWanted = () => !signal.aborted && sameId(workspaceId, getWorkspaceOf(getState(), owner));
    tusService.setUpload(job, owner);
    return work({ signal, workspaceId, isWanted }).finally(() => tusService.removeUpload(job));
  };
