import { isOutage } from '@/core/request';
import type { TransferAnswer } from '@/device/types';
import { failureOf } from './answers';
import { pause, untilOnline } from './waiting';

/** Two minutes: long enough for the service to restart, or for the user to sign in to a train's Wi-Fi. */
const PAUSES = [0, 1000, 3000, 5000, 10_000, ...Array<number>(5).fill(20_000)];

/** Another offset than we thought, or the upload is still locked by a request that broke off. */
const CONFLICTS = [409, 423];

/** Decides, after each request that went wrong, whether and when to try again. */
export class Retries {
  private tries = 0;

  constructor(private readonly signal: AbortSignal) {}

  /** Throws when trying again is of no use. Being offline uses up no tries, however long it lasts. */
  async after(answer: TransferAnswer | undefined) {
    if (answer && !isOutage(answer) && !CONFLICTS.includes(answer.status)) throw failureOf(answer);
    if (await untilOnline(this.signal)) return this.reset();
    const milliseconds = PAUSES[this.tries++];
    if (milliseconds === undefined) throw failureOf(answer);
    await pause(milliseconds, this.signal);
  }

  reset() {
    this.tries = 0;
  }
}
