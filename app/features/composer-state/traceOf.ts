import { endpoints, httpMethods } from '@/core/endpoints';
import { serviceTime, type QueryParams, type Trace } from '@/core/request';
import type { Bulk, Id, IsoDateTime, Post, PostFailure, SelectedAccount } from '@/foundation/records';
import { hasId, sameId } from '@/foundation/rules/ids';
import { versionEntries } from '@/foundation/rules/versions';
import { comesFrom } from '@/foundation/text';
import { DAY } from '@/foundation/time';
import { AppStrings, translate } from '@/i18n';

/** The longest that a post may wait for a free timeslot, or for the delays between accounts. */
const OPEN_END = 60 * DAY;

const dayOf = (instant: number) => new Date(instant).toISOString().slice(0, 10);

const instantsOf = (dates: (IsoDateTime | null | undefined)[] = []) =>
  dates.flatMap(date => (date ? Date.parse(date) : []));

/** The list that will show the posts. An extra day at each end saves converting the dates to the user's zone. */
function placeOf({ state, posts: [post] }: Bulk): QueryParams {
  if (post?.recycling) return { state: 'recycling', page: 0 };
  if (state === 'recurring') return { state, page: 0 };

  const chosen = instantsOf(post?.accounts?.map(({ scheduled_at }) => scheduled_at));
  if (state === 'draft' && chosen.length === 0) return { state: 'draft_undated', page: 0 };
  const times = chosen.length > 0 ? chosen : [serviceTime(), ...instantsOf(Object.values(post?.range ?? {}))];
  return {
    from: dayOf(Math.min(...times) - DAY),
    to: dayOf(Math.max(...times) + (post?.auto || post?.delay ? OPEN_END : DAY)),
  };
}

/** How to see what a submission has made, when its answer is lost. A draft idea has no accounts. */
export function traceOf(bulk: Bulk, authorId: Id | undefined, accounts: readonly SelectedAccount[] = []): Trace<Post> {
  const [sent] = bulk.posts;
  const versions = versionEntries(sent?.networks ?? { default: { type: 'status' } });
  const ids = accounts.map(({ id }) => id);

  return {
    list: {
      url: endpoints.posts,
      method: httpMethods.get,
      answer: 'record',
      params: ids.length > 0 ? { ...placeOf(bulk), account_ids: ids, member_id: authorId } : { state: 'draft_ideas' },
    },
    isSlow: bulk.url === 'publish',
    find: body =>
      ((body as { posts?: Post[] }).posts ?? []).filter(
        ({ user, account_id, text }) =>
          sameId(user?.id, authorId) &&
          (ids.length === 0 || hasId(ids, account_id)) &&
          versions.some(([, version]) => comesFrom(text, version.text)),
      ),
    answer(made, isLastLook) {
      const failures = accounts
        .filter(({ id }) => !made.some(({ account_id }) => sameId(account_id, id)))
        .map(({ id, name, provider }): PostFailure => ({
          account_id: id,
          account_name: name,
          provider,
          message: translate(AppStrings.APP_MAY_HAVE_GONE_THROUGH),
        }));
      if (failures.length > 0 && !isLastLook) return undefined;
      if (bulk.url) return { payload: [...made.map(post => ({ post })), ...failures.map(failure => ({ failure }))] };
      return { payload: { failures: sent && failures.length > 0 ? { [sent.id]: failures } : {} } };
    },
  };
}
