import { isOutage, NETWORK_SIGN_IN } from '@/core/request';
import type { TransferAnswer } from '@/device/types';
import { failureOf } from './answers';
import { pause, untilOnline } from './waiting';

/** Together long enough for the service to restart. */
const PAUSES = [0, 1000, 3000, 5000, 10_000, 20_000];
/** Five minutes, in which the user can sign in to a train's Wi-Fi. Over https, not even its sign-in page comes through. */
const PAUSES_UNREACHED = [...PAUSES, ...Array<number>(13).fill(20_000)];

/** Another offset than we thought, or the upload is still locked by a request that broke off. */
const CONFLICTS = [409, 423];

/** Decides, after each request that went wrong, whether and when to try again. */
export class Retries {
  // Counted apart: after minutes without an answer, the service may be busy when it is reached at last.
  private refused = 0;
  private unreached = 0;

  constructor(private readonly signal: AbortSignal) {}

  /** Throws when trying again is of no use. Being offline uses up no tries, however long it lasts. */
  async after(answer: TransferAnswer | undefined) {
    if (answer && !isOutage(answer) && !CONFLICTS.includes(answer.status)) throw failureOf(answer);
    if (await untilOnline(this.signal)) return this.reset();
    const isUnreached = !answer || answer.status === NETWORK_SIGN_IN;
    const milliseconds = isUnreached ? PAUSES_UNREACHED[this.unreached++] : PAUSES[this.refused++];
    if (milliseconds === undefined) throw failureOf(answer);
    await pause(milliseconds, this.signal);
  }

  reset() {
    this.refused = this.unreached = 0;
  }
}
