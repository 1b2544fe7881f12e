import { setTimeout as sleep } from 'node:timers/promises';

import type { Note, Post } from '@/foundation/records';

import { first, now, withService } from '../testing/client';

const { service, workspace, as } = withService();

const list = async (query: string) => (await as('demo')<{ posts: Post[]; total: number }>(`GET posts?${query}`)).body;

test('pages hold every match once, the next post first', async () => {
  const { total } = await list('state=scheduled&postType=video&page=0');
  const pages = Array.from({ length: Math.ceil(total / 20) }, (_, page) =>
    list(`state=scheduled&postType=video&page=${page}`),
  );
  const posts = (await Promise.all(pages)).flatMap(page => page.posts);
  const times = posts.map(post => Date.parse(post.scheduled_at ?? ''));
  expect(total).toBeGreaterThan(40);
  expect(new Set(posts.map(({ id }) => id)).size).toBe(total);
  expect(times).toEqual([...times].sort((a, b) => a - b));
});

test("a range counts in the user's zone, also on the day that has 23 hours", async () => {
  const times = ['2026-03-28T22:59:00Z', '2026-03-28T23:00:00Z', '2026-03-29T21:59:00Z', '2026-03-29T22:00:00Z'];
  workspace().posts = times.map((scheduled_at, id) => ({ ...first(workspace().posts), id, scheduled_at }));
  expect((await list('state=&from=2026-03-29&to=2026-03-29')).posts.map(({ id }) => id)).toEqual([1, 2]);
});

test('predicts the runs of recycling posts, but none of a paused or spent one', async () => {
  const post = first(workspace().posts, ({ state }) => state === 'recycling');
  workspace().posts = [post];
  const recycling = { gap: '2', gap_freq: 'Week', start_date: '2026-03-02T10:00:00Z', expire_count: 3 };
  await as('demo')(`PUT posts/${post.id}/recycle`, { recycling });
  const runs = async () => {
    const { body } = await as('demo')<{ posts: Post[] }>('GET posts/recycle_predictions?from=2026-03-01&to=2026-05-31');
    return body.posts.map(run => run.scheduled_at);
  };
  expect(await runs()).toEqual(['2026-03-16T10:00:00.000Z', '2026-03-30T10:00:00.000Z']);
  await as('demo')(`PUT posts/${post.id}/state`, { state: 'recycling_paused' });
  expect(await runs()).toEqual([]);
});

test('a post is approved when every role asked has agreed, each once', async () => {
  const { id } = first(
    workspace().posts,
    post => post.state === 'scheduled_pending' && post.approval_needed_by?.length === 2,
  );
  const approve = `PUT posts/${id}/approve`;
  expect((await as('editor')(approve)).status).toBe(403);
  expect((await as('demo')(approve)).body.post).toMatchObject({ state: 'scheduled_pending', approved_by: ['admin'] });
  expect((await as('admin')(approve)).status).toBe(403);
  expect((await as('client')(approve)).body).toMatchObject({
    post: { state: 'scheduled_approved' },
    note: { reason: 'approved' },
  });
});

test('only its writer changes a note', async () => {
  const { id } = first(workspace().posts, post => post.account_id === first(workspace().accounts).id);
  const note = (await as('client')<Note>(`POST posts/${id}/notes`, { text: 'Nice' })).body;
  expect((await as('demo')(`DELETE posts/${id}/notes/${note.id}`)).status).toBe(403);
  await as('client')(`PATCH posts/${id}/notes/${note.id}`, { text: 'Very nice' });
  const notes = (await as('demo')<Record<number, Note[]>>(`GET notes/?post_ids[]=${id}`)).body[id];
  expect(notes?.at(-1)).toMatchObject({ text: 'Very nice', edited: true });
});

test('rescheduling takes a future time with its offset', async () => {
  const post = first(workspace().posts, ({ state }) => state === 'failed');
  const to = async (scheduled_at: string) =>
    (await as('demo')(`PUT posts/${post.id}/reschedule`, { scheduled_at })).status;
  expect([await to('2026-03-11T09:30:00+01:00'), await to('2026-03-12T09:30:00')]).toEqual([422, 422]);
  expect(await to('2026-03-11T11:00:00+01:00')).toBe(200);
  expect(post).toMatchObject({ scheduled_at: new Date(now + 3_600_000).toISOString(), error: undefined });
});

test.each([
  ['scheduled', { post: { state: 'published', post_link: expect.any(String) } }],
  ['scheduled_reauth', { post: { state: 'failed' }, failure: expect.stringContaining('reauthorize') }],
])('publishing a post that is %s is a job that takes time and is told to its owner only', async (state, outcome) => {
  service().db.jobTime = 60_000;
  const post = first(workspace().posts, one => one.state === state);
  const start = async () => (await as('demo')<{ job_id: string }>(`POST posts/${post.id}/publish_now`)).body.job_id;
  const slow = await start();
  expect((await as('demo')(`GET job_status/${slow}`)).body).toEqual({ status: 'working' });
  expect((await as('admin')(`GET job_status/${slow}`)).status).toBe(404);
  expect(post.state).toBe(state);

  service().db.jobTime = 10;
  const quick = await start();
  await sleep(20);
  expect((await as('demo')(`GET job_status/${quick}`)).body).toMatchObject({
    status: 'complete',
    payload: [outcome],
  });
});

test.each(['scheduled', 'failed', 'draft'])('a post that is %s is marked as published, also twice', async state => {
  const post = first(workspace().posts, one => one.state === state);
  await as('demo')(`PUT posts/${post.id}/published`);
  const { body } = await as('demo')<Post>(`PUT posts/${post.id}/published`);
  expect([body.state, body.error]).toEqual(['published', undefined]);
});

test('a post that is deleted on its network stays as deleted', async () => {
  const { id } = first(workspace().posts, ({ state }) => state === 'published');
  expect((await as('demo')(`DELETE posts/${id}/destroy_single`)).body.post).toMatchObject({
    state: 'published_deleted',
  });
  expect((await as('demo')(`GET posts/${id}`)).body).toMatchObject({ state: 'published_deleted' });
});
