import type { Id } from '@/foundation/records';
import { withinTime } from '@/foundation/utils/withinTime';
import { AppStrings, translate } from '@/i18n';
import { hasItsShape, isSuccess } from './apiClient';
import type { HttpAnswer, Outcome, RequestRecord, Trace } from './types';

const LOOK_INTERVAL = 3000;
export const LOOK_TIME_LIMIT = 10_000;
/** A job may take some seconds until its first record is there. */
const MOST_LOOKS = 4;
const MOST_SLOW_LOOKS = 10;
const MOST_FAILED_LOOKS = 2;

const UNCERTAIN = 'uncertain';

const uncertain = (): Outcome => ({
  ok: false,
  answer: { status: UNCERTAIN, data: { errors: [translate(AppStrings.APP_MAY_HAVE_GONE_OUT)] } },
});

/** Whether a call has failed for lack of an answer and may have gone through all the same. Its text says so. */
export const isUncertain = (result: { payload?: unknown } | undefined) =>
  (result?.payload as { status?: unknown } | undefined)?.status === UNCERTAIN;

/** A gateway that has given up on the service knows no more than a broken connection. */
const isUnanswered = ({ ok, answer }: Outcome) => !ok && (!answer || answer.status === 502 || answer.status === 504);

const idsOf = (records: readonly { id: Id }[]) => new Set(records.map(({ id }) => String(id)));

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
  attempt: () => Promise<Outcome>;
  isWanted: () => boolean;
}

/**
 * Finds out what has become of the calls that got no answer: the service has no other way to tell a repeat from a new
 * call. Only what was not there before the call counts as made by it.
 */
export class Traces {
  /** For each call whose fate is open, by its content: what looked like it before. */
  private readonly open = new Map<string, ReadonlySet<string>>();

  /** The next user's calls have nothing to do with this user's. */
  signOut() {
    this.open.clear();
  }

  async follow(trace: Trace, { workspaceId, request, ask, attempt, isWanted }: Call): Promise<Outcome> {
    const key = `${workspaceId} ${contentOf(request)}`;
    // What a repeat does no harm to needs no warning.
    const unknown = (): Outcome => (request.method === 'delete' ? { ok: false } : uncertain());
    const mostLooks = trace.isSlow ? MOST_SLOW_LOOKS : MOST_LOOKS;

    async function look() {
      const answer = await withinTime(
        LOOK_TIME_LIMIT,
        ask(trace.list).then(given => given ?? 'silence'),
      );
      if (answer === 'silence') return answer;
      if (answer?.status === 404 && trace.gone) return trace.gone;
      return answer && isSuccess(answer) && hasItsShape(trace.list, answer.data)
        ? trace.find(answer.data)
        : 'unreadable';
    }

    const success = (records: readonly { id: Id }[], before: ReadonlySet<string>, isLast: boolean) => {
      const made = records.filter(({ id }) => !before.has(String(id)));
      const answer = made.length > 0 && trace.answer(made, isLast);
      if (!answer) return undefined;
      this.open.delete(key);
      return { ok: true, answer: { status: 200, headers: {}, data: undefined, ...answer } };
    };

    const earlier = this.open.get(key);
    let before = earlier ?? (trace.known && idsOf(trace.known));
    if (earlier || !before) {
      const there = await look();
      // No connection: better not sent than sent into the dark.
      if (there === 'silence') return earlier ? unknown() : { ok: false };
      if (there !== 'unreadable') {
        const made = earlier && success(there, earlier, true);
        if (made) return made;
        before ??= idsOf(there);
      }
    }

    const outcome = await attempt();
    if (!isUnanswered(outcome) || !isWanted()) {
      this.open.delete(key);
      return outcome;
    }

    if (before) this.open.set(key, before);
    for (let looks = 1, failedLooks = 0; isWanted(); looks++) {
      const there = await look();
      if (there === 'silence' || there === 'unreadable') {
        if (++failedLooks === MOST_FAILED_LOOKS) return unknown();
      } else {
        // Some of these may be older.
        if (!before && there.length > 0) return uncertain();
        const made = before && success(there, before, looks >= mostLooks);
        if (made) return made;
        if (looks >= mostLooks) return { ok: false };
      }
      await new Promise(resolve => setTimeout(resolve, LOOK_INTERVAL));
    }
    return { ok: false };
  }
}
