import { isOnline } from '@/device/network';
import type { Id } from '@/foundation/records';
import { HOUR } from '@/foundation/time';
import { withinTime } from '@/foundation/utils/withinTime';
import { hasItsShape, isSuccess } from './apiClient';
import type { HttpAnswer, Outcome, RequestRecord, Trace } from './types';
import { isUncertain, uncertain } from './uncertain';

/** As long as the sheet takes to close that has led to a change. No list holds the change up beyond that. */
const HEAD_START = 400;
const LOOK_INTERVAL = 3000;
export const LOOK_TIME_LIMIT = 10_000;
/** A job may take some seconds until its first record is there. */
const MOST_LOOKS = 4;
const MOST_SLOW_LOOKS = 10;
const MOST_FAILED_LOOKS = 2;
/** After that the same words are most likely meant to go out once more: "Good morning" is said every day. */
const REPEAT_TIME = HOUR;
/** A minute. The user waits for the outcome meanwhile, behind a card that can't be closed. */
const MOST_OFFLINE_LOOKS = 20;

type Records = readonly { id: Id }[];
type Ids = ReadonlySet<string>;

const idsOf = (records: Records): Ids => new Set(records.map(({ id }) => String(id)));

/** The same for each attempt, though the app's own ids count on. */
const contentOf = ({ url, params, data, form }: RequestRecord) =>
  JSON.stringify([url, params, data, form], (name, value: unknown) =>
    name === 'id' && /^post_\d+$/.test(String(value)) ? undefined : value,
  );

interface Call {
  workspaceId: Id | undefined;
  request: RequestRecord;
  /** Gives no answer where none came. */
  ask: (list: RequestRecord) => Promise<HttpAnswer | undefined>;
  /** Its outcome is uncertain where no answer came. */
  attempt: () => Promise<Outcome>;
  isWanted: () => boolean;
}

/**
 * Finds out what has become of the calls that got no answer: the service has no other way to tell a repeat from a new
 * call. Only the repeat of a call whose fate is open waits for that.
 */
export class Traces {
  /**
   * The calls whose fate is open, by their content, with what looked like them before, if that is known. They outlast
   * the session: a post that it has cut off is offered again after the next sign-in.
   */
  private readonly open = new Map<string, { before: Ids | undefined; since: number }>();

  async follow(trace: Trace, { workspaceId, request, ask, attempt, isWanted }: Call): Promise<Outcome> {
    const { open } = this;
    const key = `${workspaceId} ${contentOf(request)}`;
    const earlier = open.get(key);
    const isRepeat = earlier && Date.now() - earlier.since < REPEAT_TIME;
    // What the app holds by now may include the work of the earlier attempt.
    let before = isRepeat ? earlier.before : trace.known && idsOf(trace.known);
    const keepOpen = () => open.set(key, { before, since: Date.now() });

    const look = () =>
      withinTime(LOOK_TIME_LIMIT, ask(trace.list))
        .then((answer): Records | undefined => {
          if (answer?.status === 404 && trace.gone) return trace.gone;
          const isReadable = answer && isSuccess(answer) && hasItsShape(trace.list, answer.data);
          return isReadable ? trace.find(answer.data) : undefined;
        })
        .catch(() => undefined);

    /** The lost answer, as far as the list gives it back. */
    function recover(there: Records, isLast: boolean): Outcome | undefined {
      const made = before ? there.filter(({ id }) => !before?.has(String(id))) : [];
      const answer = made.length > 0 && trace.answer(made, isLast);
      if (!answer) return undefined;
      open.delete(key);
      return { ok: true, answer: { status: 200, headers: {}, data: undefined, ...answer } };
    }

    /** From here on only what comes to these can be the call's. */
    function remember(there: Records) {
      before = idsOf(there);
      keepOpen();
    }

    if (earlier) {
      const there = await look();
      if (!there) return uncertain();
      const recovered = recover(there, true);
      if (recovered) return recovered;
      const mayBeIt = !before && there.length > 0;
      remember(there);
      if (mayBeIt) return uncertain();
    }

    const list = before ? undefined : look();
    const ahead = list && (await withinTime(HEAD_START, list));
    if (ahead) before = idsOf(ahead);
    const isKnown = before !== undefined;
    const outcome = await attempt();
    if (!isUncertain({ payload: outcome.answer })) {
      // A success that nobody hears of any more is as good as a lost one.
      if (outcome.ok && !isWanted()) keepOpen();
      else if (outcome.answer) open.delete(key);
      return outcome;
    }

    keepOpen();
    // What a late list lacks wasn't there before, but what it holds may be the call's work.
    const late = isKnown ? undefined : await list;
    if (late) remember(late);
    const mostLooks = trace.isSlow ? MOST_SLOW_LOOKS : MOST_LOOKS;
    for (let looks = 0, failedLooks = 0, offlineLooks = 0; isWanted();) {
      const there = await look();
      const counts = there || ++offlineLooks > MOST_OFFLINE_LOOKS || (await isOnline());
      if (counts) looks++;
      if (counts && !there && ++failedLooks === MOST_FAILED_LOOKS) return outcome;
      if (there) {
        const isLast = looks >= mostLooks;
        const recovered = recover(there, isLast);
        if (recovered) return recovered;
        const isMissing = there.every(({ id }) => isKnown && before?.has(String(id)));
        if (isLast || !before) remember(there);
        if (isLast) return isMissing ? { ok: false } : outcome;
      }
      await new Promise(resolve => setTimeout(resolve, LOOK_INTERVAL));
    }
    return outcome;
  }
}
