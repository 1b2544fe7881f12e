import { isOnline } from '@/device/network';
import type { Id } from '@/foundation/records';
import { HOUR } from '@/foundation/time';
import { withinTime } from '@/foundation/utils/withinTime';
import { hasItsShape, isSuccess } from './apiClient';
import { isUncertain, uncertain } from './results';
import type { HttpAnswer, Outcome, RequestRecord, Trace } from './types';

/** How long loading the list may delay a call: about as long as the sheet that led to the call takes to close. */
const HEAD_START = 400;
const LOOK_INTERVAL = 3000;
const LOOK_TIME_LIMIT = 10_000;
/** A job may take some seconds until its first record is there. */
const MOST_LOOKS = 4;
const MOST_SLOW_LOOKS = 10;
const MOST_FAILED_LOOKS = 2;
/** A minute. The user waits for the outcome meanwhile, behind a card that can't be closed. */
const MOST_OFFLINE_LOOKS = 20;
/** After that the same words are most likely meant to go out once more: "Good morning" is said every day. */
const REPEAT_TIME = HOUR;

type Records = readonly { id: Id }[];

/** The records that the list held before a call and that look like what the call makes. */
interface Before {
  ids: ReadonlySet<string>;
  /** The list was loaded only after the call had been sent, so one of the records may be its work. */
  isLate: boolean;
}

const heldBy = (records: Records, isLate = false): Before => ({
  ids: new Set(records.map(({ id }) => String(id))),
  isLate,
});

/** The same for each attempt: the ids that the app itself counts up are left out. */
export const contentOf = ({ url, params, data, form }: RequestRecord) =>
  JSON.stringify([url, params, data, form], (name, value: unknown) =>
    name === 'id' && /^post_\d+$/.test(String(value)) ? undefined : value,
  );

interface Call {
  workspaceId: Id | undefined;
  request: RequestRecord;
  /** Gives nothing if no answer came. */
  ask: (list: RequestRecord) => Promise<HttpAnswer | undefined>;
  /** Its outcome is uncertain where no answer came. */
  attempt: () => Promise<Outcome>;
  isWanted: () => boolean;
}

interface Traced extends Call {
  trace: Trace;
  key: string;
}

/** Gives nothing where the list doesn't come, or can't be read. */
const look = ({ trace, ask }: Traced) =>
  withinTime(LOOK_TIME_LIMIT, ask(trace.list))
    .then((answer): Records | undefined => {
      if (answer?.status === 404 && trace.gone) return trace.gone;
      const isReadable = answer && isSuccess(answer) && hasItsShape(trace.list, answer.data);
      return isReadable ? trace.find(answer.data) : undefined;
    })
    .catch(() => undefined);

/**
 * Finds out whether the calls that got no answer have gone through, because the service can't tell a repeat from a new
 * call. Only the repeat of such a call has to wait for that.
 */
export class Traces {
  /**
   * The calls that may or may not have gone through, by their content. They outlast the session: a post that was open
   * when it ended is offered again after the next sign-in.
   */
  private readonly open = new Map<string, { before: Before | undefined; since: number; occasion?: number }>();

  async follow(trace: Trace, call: Call): Promise<Outcome> {
    const traced = { ...call, trace, key: `${call.workspaceId} ${contentOf(call.request)}` };
    const repeat = await this.lookBeforeRepeat(traced);
    if (repeat.outcome) return repeat.outcome;
    const { outcome, before } = await this.attempt(traced, repeat.before);
    return isUncertain(outcome) ? this.search(traced, before, outcome) : outcome;
  }

  /** Gives the outcome if nothing is to be sent now, or else what the list holds before the next attempt. */
  private async lookBeforeRepeat(traced: Traced): Promise<{ outcome?: Outcome; before?: Before }> {
    const known = traced.trace.known && heldBy(traced.trace.known);
    const earlier = this.open.get(traced.key);
    if (!earlier) return { before: known };

    const there = await look(traced);
    if (!there) return { outcome: uncertain() };
    // What the app holds by now may include the work of the earlier attempt.
    const isRepeat = earlier.occasion === traced.trace.occasion && Date.now() - earlier.since < REPEAT_TIME;
    const before = isRepeat ? earlier.before : known;
    const recovered = this.recover(traced, there, before, true);
    if (recovered) return { outcome: recovered };
    const now = this.keepOpen(traced, heldBy(there));
    // These records may be the work of the earlier attempt: the user is asked to check, once.
    return !before && there.length > 0 ? { outcome: uncertain() } : { before: now };
  }

  /** Sends the call. If the app doesn't know its list, that is loaded first, but delays the call only for a moment. */
  private async attempt(traced: Traced, known: Before | undefined): Promise<{ outcome: Outcome; before?: Before }> {
    const list = known ? undefined : look(traced);
    const ahead = list && (await withinTime(HEAD_START, list));
    const before = known ?? (ahead && heldBy(ahead));

    const outcome = await traced.attempt();
    const isOpen = isUncertain(outcome);
    // A success that nobody hears of any more is as good as a lost one.
    if (isOpen || (outcome.ok && !traced.isWanted())) this.keepOpen(traced, before);
    else if (outcome.payload) this.open.delete(traced.key);
    if (!isOpen || before) return { outcome, before };

    const late = await list;
    return { outcome, before: late && this.keepOpen(traced, heldBy(late, true)) };
  }

  /** Looks until the list shows what the call has made, or that can't be expected any more. */
  private async search(traced: Traced, known: Before | undefined, lost: Outcome): Promise<Outcome> {
    const mostLooks = traced.trace.isSlow ? MOST_SLOW_LOOKS : MOST_LOOKS;
    let before = known;
    let [looks, failedLooks, offlineLooks] = [0, 0, 0];
    while (traced.isWanted()) {
      const there = await look(traced);
      if (there) {
        const isLast = ++looks >= mostLooks;
        const recovered = this.recover(traced, there, before, isLast);
        if (recovered) return recovered;
        if (isLast) {
          this.keepOpen(traced, heldBy(there));
          const isMissing = there.every(({ id }) => before && !before.isLate && before.ids.has(String(id)));
          return isMissing ? { ok: false } : lost;
        }
        before ??= this.keepOpen(traced, heldBy(there, true));
      } else if (offlineLooks < MOST_OFFLINE_LOOKS && !(await isOnline())) offlineLooks++;
      else if (++failedLooks === MOST_FAILED_LOOKS) return lost;
      await new Promise(resolve => setTimeout(resolve, LOOK_INTERVAL));
    }
    return lost;
  }

  /** The lost answer, put together from what is new in the list. Nothing if that isn't enough. */
  private recover({ trace, key }: Traced, there: Records, before: Before | undefined, isLast: boolean) {
    const made = before ? there.filter(({ id }) => !before.ids.has(String(id))) : [];
    const answer = made.length > 0 && trace.answer(made, isLast);
    if (!answer) return undefined;
    this.open.delete(key);
    return { ok: true, payload: { status: 200, headers: {}, data: undefined, ...answer } };
  }

  /** Notes that the call may have gone through: what is not in `before` may be its work. */
  private keepOpen({ key, trace: { occasion } }: Traced, before: Before | undefined) {
    this.open.set(key, { before, since: Date.now(), occasion });
    return before;
  }
}
