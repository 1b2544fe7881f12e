import type { Post, PostState } from '@/foundation/records';

import { is } from '../http/is';
import { refuse } from '../http/reply';
import { route } from '../http/route';
import { notifyApprovers } from '../state/approval';
import type { Db, PostRow } from '../state/db';
import { startJob } from '../state/jobs';
import { filterPosts, isIn, postFilter, rangeOf } from '../state/postFilter';
import {
  accountOf,
  demandFuture,
  findOwnPost,
  findPost,
  linkOf,
  publish,
  runsOf,
  schedule,
  type PostCall,
} from '../state/posts';
import { demand, mayChange, postsOf } from '../state/rights';
import { showPost } from '../state/show';
import { iso } from '../state/time';

const pageSize = 20;

const timeOf = (post: Pick<Post, 'scheduled_at'>) => Date.parse(post.scheduled_at ?? '') || 0;
const earliestFirst = (a: Pick<Post, 'scheduled_at'>, b: Pick<Post, 'scheduled_at'>) => timeOf(a) - timeOf(b);
const latestFirst = (a: PostRow, b: PostRow) => timeOf(b) - timeOf(a) || b.id - a.id;

function demandState(fits: boolean) {
  if (!fits) refuse(422, 'This cannot be done with the post in its present state.');
}

const accountFor = ({ workspace }: PostCall, post: PostRow) =>
  accountOf(workspace, post) ?? refuse(422, 'The post has no account.');

function enqueue(call: PostCall & { db: Db }, post: PostRow) {
  schedule(accountFor(call, post), call.member, post);
  notifyApprovers(call, post);
}

/** Changes a post and answers with it. */
function change(call: PostCall, apply: (post: PostRow) => void): Post {
  const post = findOwnPost(call);
  apply(post);
  return showPost(post);
}

const waitsToBePosted = (post: PostRow) => post.state === 'published' && !post.post_link;
const mayGoOut = (post: PostRow) =>
  isIn('scheduled', post) || isIn('draft', post) || post.state === 'failed' || waitsToBePosted(post);

const positive = is.where(is.count, count => count > 0, 'must be at least 1');

export const recurring = is.where(
  is.record({
    repeat: is.oneOf(['daily', 'weekly', 'monthly', 'yearly']),
    repeat_rate: is.between(0, 52),
    days_of_week: is.list(is.between(0, 6)),
    start_date: is.instant,
    end_date: is.instant,
  }),
  ({ start_date, end_date }) => Date.parse(start_date) <= Date.parse(end_date),
  'must not end before it starts',
);

export const recycling = is.record({
  gap: positive,
  gap_freq: is.oneOf(['Week', 'Month', 'Year']),
  label: is.optional(is.text),
  solo: is.optional(is.flag),
  start_date: is.optional(is.instant),
  expire_count: is.optional(positive),
  expire_date: is.optional(is.instant),
});

export const postRoutes = [
  route.workspace('GET /api/v1/posts', { query: { ...postFilter, page: is.optional(is.count) } }, call => {
    const { page, from, state } = call.query;
    const isAhead = from !== undefined || state?.startsWith('scheduled');
    const matches = filterPosts(call.workspace, call.member, call.query).sort(isAhead ? earliestFirst : latestFirst);
    const shown = page === undefined ? matches : matches.slice(page * pageSize, (page + 1) * pageSize);
    return { posts: shown.map(showPost), total: matches.length };
  }),

  route.workspace(
    'GET /api/v1/posts/recycle_predictions',
    { query: { account_ids: postFilter.account_ids, query: postFilter.query, from: is.day, to: is.day } },
    ({ db, workspace, member, query: { from, to, ...filter } }) => {
      const { start, end } = rangeOf(from, to, member);
      // Every run has the id of the post that it repeats.
      const runs = filterPosts(workspace, member, { ...filter, state: 'recycling_active' }).flatMap(post =>
        runsOf(post.details, db.now(), end)
          .filter(time => time >= start)
          .map((time): Post => ({ ...showPost(post), recycling: true, scheduled_at: iso(time) })),
      );
      return { posts: runs.sort(earliestFirst) };
    },
  ),

  route.workspace('GET /api/v1/posts/:id', {}, call => showPost(findPost(call))),

  route.workspace('PUT /api/v1/posts/:id/reschedule', { body: { scheduled_at: is.instant } }, call =>
    change(call, post => {
      const isDraft = isIn('draft', post) && !isIn('draft_ideas', post);
      demandState(isDraft || isIn('scheduled', post) || post.state === 'failed');
      demandFuture(call.db, call.body.scheduled_at);
      if (post.state === 'failed') enqueue(call, post);
      post.scheduled_at = iso(Date.parse(call.body.scheduled_at));
    }),
  ),

  route.workspace('PUT /api/v1/posts/:id/published', {}, call =>
    change(call, post => {
      demandState(mayGoOut(post) || post.state === 'published');
      post.post_link = linkOf(call.db, accountFor(call, post), post.id);
      post.state = 'published';
      post.error = undefined;
      post.scheduled_at ??= iso(call.db.now());
    }),
  ),

  route.workspace(
    'PUT /api/v1/posts/:id/state',
    { body: { state: is.oneOf(['recycling', 'recycling_paused']) } },
    call =>
      change(call, post => {
        demandState(isIn('recycling_active', post) || post.state === 'recycling_paused');
        post.state = call.body.state;
      }),
  ),

  route.workspace(
    'PUT /api/v1/posts/:id/update_draft_state',
    { body: { state: is.oneOf(['scheduled', 'draft', 'draft_public', 'draft_private']) } },
    call =>
      change(call, post => {
        const state: PostState = call.body.state;
        if (state === 'scheduled') {
          demandState(isIn('draft', post) || post.state === 'scheduled_declined');
          demandFuture(call.db, post.scheduled_at);
          return enqueue(call, post);
        }
        demandState(isIn(state === 'draft' ? 'scheduled' : 'draft_ideas', post));
        demand(state === 'draft' || post.author === call.user);
        post.state = state;
      }),
  ),

  route.workspace('PUT /api/v1/posts/:id/recurring', { body: { recurring } }, call =>
    change(call, post => {
      demandState(post.state === 'recurring');
      post.details = { ...post.details, ...call.body.recurring };
    }),
  ),

  route.workspace('PUT /api/v1/posts/:id/recycle', { body: { recycling } }, call =>
    change(call, post => {
      demandState(isIn('recycling', post));
      const off = { solo: undefined, start_date: undefined, expire_count: undefined, expire_date: undefined };
      post.details = { ...post.details, ...off, ...call.body.recycling };
    }),
  ),

  route.workspace('POST /api/v1/posts/:id/publish_now', {}, call => {
    const { db, user, member } = call;
    const post = findOwnPost(call);
    const account = accountFor(call, post);
    demandState(mayGoOut(post));
    if (member.access.get(account.id)?.approval_needed) refuse(403, 'Your posts to this account need an approval.');
    return startJob(db, user, () => {
      demandState(mayGoOut(post));
      publish(db, account, post);
      return { payload: [{ post: showPost(post), failure: post.error }] };
    });
  }),

  route.workspace('DELETE /api/v1/posts/:id/destroy_single', {}, call => {
    const post = findOwnPost(call);
    demandState(post.state === 'published');
    post.state = 'published_deleted';
    return { post: showPost(post) };
  }),

  // What the member may not delete is left out of the answer, without an error.
  route.workspace('DELETE /api/v1/posts', { query: { post_ids: is.list(is.id) } }, ({ workspace, member, query }) => {
    const gone = postsOf(workspace, member).filter(post => query.post_ids.includes(post.id) && mayChange(member, post));
    workspace.posts = workspace.posts.filter(post => !gone.includes(post));
    return { deleted_ids: gone.map(({ id }) => id) };
  }),
];
