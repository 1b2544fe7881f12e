// Creating posts: one for each account of a submission.
import type {
  Account,
  AccountOptions,
  AccountParams,
  PostFailure,
  PostParams,
  PostState,
  SubmissionPayload,
} from '@/foundation/records';

import { is, isRecord, type Check, type Shape } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import { albumFor, signatureFor, watermarkFor } from '../state/accountOffers';
import { notifyApprovers } from '../state/approval';
import { takeSlot } from '../state/autoSchedule';
import type { Db, MemberRow, PostRow, UserRow, WorkspaceRow } from '../state/db';
import { startJob } from '../state/jobs';
import { postLabels, sentLabel } from '../state/labels';
import { anyId, contentOf, objectionTo, version, type SentVersion } from '../state/postContent';
import { album, autoDelete, comments, duration, millisecondsOf, place, share, shareAmong } from '../state/postOptions';
import { scheduleOf } from '../state/postingSchedule';
import { demandFuture, obstacleOf, publish, schedule } from '../state/posts';
import { accountsOf, demand, mayPost } from '../state/rights';
import { showPost } from '../state/show';
import { iso } from '../state/time';
import { recurring, recycling } from './posts';

const networks: Check<Partial<Record<string, SentVersion>>> = (value, field) =>
  Object.fromEntries(
    Object.entries(isRecord(value) ? value : {}).map(([network, sent]) => [network, version(sent, field)]),
  );

const accountParams = is.record({
  id: is.id,
  scheduled_at: is.optional(is.instant),
  labels: is.optional(is.list(is.text)),
  signature: is.optional(is.nullable(anyId)),
  watermark: is.optional(is.nullable(is.record({ id: anyId }))),
  location: is.optional(is.nullable(place)),
  album_id: is.optional(is.nullable(album)),
  share: is.optional(share),
  delete: is.optional(autoDelete),
  comments: is.optional(comments),
} satisfies Shape<keyof AccountParams>);

const bound = is.optional(is.nullable(is.instant));

const range = is.where(
  is.record({ start_date: bound, end_date: bound }),
  ({ start_date, end_date }) => !start_date || !end_date || Date.parse(start_date) <= Date.parse(end_date),
  'must not end before it starts',
);

const postParams = is.record({
  id: is.filled,
  networks,
  accounts: is.optional(is.list(accountParams)),
  labels: is.optional(is.list(sentLabel)),
  delay: is.optional(duration),
  auto: is.optional(is.flag),
  share_next: is.optional(is.flag),
  range: is.optional(range),
  recurring: is.optional(recurring),
  recycling: is.optional(recycling),
} satisfies Shape<keyof PostParams>);

const posts = is.where(is.list(postParams), list => list.length > 0, "can't be blank");

type Params = ReturnType<typeof postParams>;
type Method = 'publish' | 'scheduled' | 'recurring' | 'draft';

interface Call {
  db: Db;
  user: UserRow;
  workspace: WorkspaceRow;
  member: MemberRow;
}

const newRow = ({ db, user }: Call, params: Params, network: string, state: PostState): PostRow => ({
  id: db.nextId(),
  author: user,
  state,
  labels: [],
  notes: [],
  ...contentOf(params.networks[network] ?? refuse(422, `The post has no version for ${network}.`)),
});

function store({ db, workspace }: Call, params: Params, post: PostRow) {
  post.labels = postLabels(db, workspace, params.labels);
  workspace.posts.push(post);
  notifyApprovers({ db, workspace }, post);
}

/**
 * When the post is due: each further account waits one delay longer. Undated drafts and repeating posts have no time,
 * and automatic ones have none yet.
 */
function timeOf({ db }: Call, method: Method, params: Params, chosen: string | undefined, position: number) {
  if (method === 'recurring' || params.recycling || params.auto) return undefined;
  if (method === 'scheduled') demandFuture(db, chosen);
  const start = method === 'publish' ? db.now() : chosen && Date.parse(chosen);
  return start ? iso(start + position * millisecondsOf(params.delay)) : undefined;
}

/** The app still sends what was chosen before the post became a story or a video. */
function dropUnusableOptions(post: PostRow) {
  const isStory = post.details.type === 'story';
  if (isStory) post.share = post.delete = post.comments = undefined;
  if (isStory || post.type === 'video' || post.type === 'gif') post.location = undefined;
}

function optionsFor({ workspace, member }: Call, account: Account, sent: ReturnType<typeof accountParams>) {
  return {
    location: sent.location ?? account.location ?? undefined,
    album_id: albumFor(account, sent.album_id),
    share: shareAmong(workspace, member, sent.share),
    delete: sent.delete,
    comments: sent.comments,
  } satisfies Record<keyof AccountOptions, unknown>;
}

/** Refuses the whole submission before anything is stored. */
function plan(call: Call, method: Method, params: Params) {
  const { workspace, member } = call;
  if (!params.accounts?.length) refuse(422, 'Please select an account.');
  if (method === 'recurring' && !params.recurring) refuse(422, "Recurring can't be blank.");

  return params.accounts.map((options, position) => {
    const account = find(accountsOf(workspace, member), options.id, 'Account');
    const post: PostRow = {
      ...newRow(call, params, account.provider, 'draft'),
      ...optionsFor(call, account, options),
      account_id: account.id,
      account_type: account.type,
      scheduled_at: timeOf(call, method, params, options.scheduled_at, position),
      signature: signatureFor(account, options.signature)?.id,
      watermark: watermarkFor(account, options.watermark),
    };
    dropUnusableOptions(post);
    const { labels = [''] } = options;
    Object.assign(post.details, params.recurring, params.recycling && { ...params.recycling, label: labels[0] });
    return { account, post, labels, delay: position * millisecondsOf(params.delay) };
  });
}

type Planned = ReturnType<typeof plan>[number];

/** Gives an automatic post its time, or tells why the post cannot go into the account's timeslots. */
function fitIntoSchedule({ db, user, workspace }: Call, params: Params, { account, post, labels, delay }: Planned) {
  if (!params.auto && !params.recycling) return undefined;
  if (scheduleOf(workspace, account).length === 0) return 'This account has no posting schedule.';
  if (!params.auto) return undefined;

  const { start_date, end_date } = params.range ?? {};
  post.scheduled_at = takeSlot(workspace, account, user.settings.timezone, {
    labels,
    earliest: Math.max(db.now(), start_date ? Date.parse(start_date) : 0) + delay,
    latest: end_date ? Date.parse(end_date) : Infinity,
    atTop: params.share_next === true,
  });
  return post.scheduled_at ? undefined : 'There is no free timeslot for this post.';
}

function release({ db, member }: Call, method: Method, params: Params, { account, post, delay }: Planned) {
  schedule(account, member, post);
  const isPending = post.state === 'scheduled_pending';
  if (method === 'recurring') post.state = 'recurring';
  else if (params.recycling) post.state = isPending ? 'recycling_pending' : 'recycling';
  else if (method === 'publish' && !isPending && delay === 0) {
    publish(db, account, post);
    // The user is reminded, and posts it by hand.
    if (post.details.reminder) post.post_link = undefined;
  }
}

const failureOf = ({ id, name, provider }: Account, message: string): PostFailure => ({
  account_id: id,
  account_name: name,
  provider,
  message,
});

/** Gives the work of the job. An account that fails gets no post, so that sending again makes none twice. */
function prepare(call: Call, method: Method, params: Params) {
  const planned = plan(call, method, params);
  return () =>
    planned.map(entry => {
      const { account, post } = entry;
      if (method !== 'draft') {
        const objection = obstacleOf(account) ?? objectionTo(account, post) ?? fitIntoSchedule(call, params, entry);
        if (objection) return { failure: failureOf(account, objection) };
        release(call, method, params, entry);
      }
      store(call, params, post);
      return { post: showPost(post) };
    });
}

function prepareIdea(call: Call, state: PostState, params: Params) {
  const idea = newRow(call, params, 'default', state);
  return () => {
    store(call, params, idea);
    return [];
  };
}

export const composerRoutes = [
  route.workspace(
    'POST /api/v1/posts/schedule',
    {
      body: {
        bulk: is.record({
          state: is.oneOf(['scheduled', 'recurring', 'draft', 'draft_private', 'draft_public']),
          posts,
        }),
      },
    },
    call => {
      demand(mayPost(call.member));
      const { state, posts: sent } = call.body.bulk;
      const isIdea = state === 'draft_private' || state === 'draft_public';
      const works = sent.map(params => ({
        id: params.id,
        work: isIdea ? prepareIdea(call, state, params) : prepare(call, state, params),
      }));

      return startJob(call.db, call.user, (): { payload: SubmissionPayload } => {
        const failed = works.map(({ id, work }) => [id, work().flatMap(({ failure }) => failure ?? [])] as const);
        return { payload: { failures: Object.fromEntries(failed.filter(([, failures]) => failures.length > 0)) } };
      });
    },
  ),

  route.workspace('POST /api/v1/posts/schedule/publish', { body: { bulk: is.record({ posts }) } }, call => {
    demand(mayPost(call.member));
    const works = call.body.bulk.posts.map(params => prepare(call, 'publish', params));
    return startJob(call.db, call.user, (): { payload: SubmissionPayload } => ({
      payload: works.flatMap(work => work()),
    }));
  }),
];
