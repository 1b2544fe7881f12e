import { setTimeout as sleep } from 'node:timers/promises';

import { Refusal } from '../http/reply';
import { stateOf, type Db, type UserRow } from './db';
import { randomToken } from './sessions';

interface Outcome {
  payload?: unknown;
  data?: unknown;
}

export const jobsOf = stateOf((_db: Db) => [] as { id: string; user?: UserRow; state: Outcome & { status: string } }[]);

/** Runs `work` when the time of a job has passed, even if nobody asks for the job. */
export function later(db: Db, work: () => void) {
  if (db.jobTime === 0) return work();
  void sleep(db.jobTime, undefined, { ref: false }).then(() => db.isDiscarded || work());
}

/**
 * The answer of a request that is done in the background. A refusal inside `work` makes the job fail. Without a user,
 * whoever knows its id may ask for it.
 */
export function startJob(db: Db, user: UserRow | undefined, work: () => Outcome) {
  const job = { id: randomToken(), user, state: { status: 'working' } };
  jobsOf(db).push(job);
  later(db, () => {
    try {
      Object.assign(job.state, structuredClone(work()), { status: 'complete' });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      Object.assign(job.state, { status: 'failed', data: { errors: [error.message] } });
    }
  });
  return { job_id: job.id };
}
