import type { Id } from '@/foundation/records';
import { isOutage, isSuccess } from './apiClient';
import type { ErrorBody, HttpAnswer, JobAnswer, Outcome } from './types';

const POLL_INTERVAL = 3000;
/** Five minutes or more. Counted in polls, so that the time in which a phone suspends the app doesn't use it up. */
const MOST_LOST_POLLS = 100;

type Job = JobAnswer<unknown, ErrorBody | undefined>;

export const jobIdOf = ({ data }: HttpAnswer) => (data as { job_id?: Id | null } | undefined)?.job_id || undefined;

/**
 * Polls until the job has ended. A lost poll says nothing about the job: giving up at once would make a post that
 * went out look failed, and the user would send it again.
 */
export async function followJob(
  poll: () => Promise<HttpAnswer | undefined>,
  isWanted: () => boolean,
): Promise<Outcome> {
  let lostInARow = 0;
  while (isWanted()) {
    const answer = await poll();
    if (answer && isSuccess(answer) && answer.data) {
      const job = answer.data as Job;
      if (job.status === 'failed') return { ok: false, answer: job };
      if (job.status === 'complete') return { ok: !job.data?.errors, answer: job };
      lostInARow = 0;
    } else {
      if (answer && !isSuccess(answer) && !isOutage(answer)) return { ok: false, answer };
      if (++lostInARow > MOST_LOST_POLLS) break;
    }
    await new Promise(resolve => setTimeout(resolve, POLL_INTERVAL));
  }
  return { ok: false };
}
