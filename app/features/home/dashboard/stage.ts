import type { RootState } from '@/core/hooks';
import { expectsFigures } from './homeFigures';

/**
 * How much of the home shows. While it is 'loading' and 'catchingUp', there are only grey shapes. The 'upper' sections
 * end with the posts. Each step shows all its sections together: one by one, they would push those below them away from
 * the finger.
 */
export type Stage = 'loading' | 'catchingUp' | 'upper' | 'whole';

/** The stage that the answers allow by now. A later load takes nothing away again. */
export function nextStage(stage: Stage, state: RootState): Stage {
  const { accounts, drafts, posts, members, workspaces } = state;
  const lacksUpper =
    (accounts.getAccountsLoading && !expectsFigures(state)) || drafts.draftsLoading || posts.scheduledPostsLoading;
  const lacksLower = members.getMembersLoading || workspaces.getThingsToDoLoading;

  if (stage === 'loading' || (stage === 'catchingUp' && lacksUpper)) return stage;
  return lacksLower && stage !== 'whole' ? 'upper' : 'whole';
}
