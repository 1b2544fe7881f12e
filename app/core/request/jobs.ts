import type { Id } from '@/foundation/records';
import { ANSWER_TIME_LIMIT, isOutage, isSuccess } from './apiClient';
import type { ErrorBody, HttpAnswer, JobAnswer, Outcome } from './types';

const POLL_INTERVAL = 3000;
const LONGEST_SILENCE = 300_000;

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
  let silence = 0;
  while (isWanted()) {
    const start = performance.now();
    const answer = await poll();
    if (answer && isSuccess(answer) && answer.data) {
      const job = answer.data as Job;
      if (job.status === 'failed') return { ok: false, payload: job };
      if (job.status === 'complete') return { ok: !job.data?.errors, payload: job };
      silence = 0;
    } else {
      if (answer && !isSuccess(answer) && !isOutage(answer)) return { ok: false, payload: answer };
      // A poll counts for its time limit at most, or the time in which a phone suspends the app would count as silence.
      silence += Math.min(performance.now() - start, ANSWER_TIME_LIMIT) + POLL_INTERVAL;
      if (silence > LONGEST_SILENCE) break;
    }
    await new Promise(resolve => setTimeout(resolve, POLL_INTERVAL));
  }
  return { ok: false };
}
