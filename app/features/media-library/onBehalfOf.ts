import type { AppThunk } from '@/core/hooks';
import { tusService, type UploadOwner } from '@/core/tusService';
import { sameId } from '@/foundation/rules/ids';

/**
 * Runs work that brings media and may outlast its sheet. Its result is wanted until the owner aborts its uploads, as
 * the composer does when its post is cleared, or the workspace is left.
 */
export const onBehalfOf =
  <Outcome>(owner: UploadOwner, work: (isWanted: () => boolean) => Promise<Outcome>): AppThunk<Promise<Outcome>> =>
  (_dispatch, getState) => {
    const job = new AbortController();
    const { workspaceId } = getState().auth;
    tusService.setUpload(job, owner);
    const isWanted = () => !job.signal.aborted && sameId(workspaceId, getState().auth.workspaceId);
    return work(isWanted).finally(() => tusService.removeUpload(job));
  };
