import { getUserProfile } from '@/core/actions/profile';
import { getWorkspaces } from '@/core/actions/workspaces';
import { exchange, launchSignedIn } from '@/core/testing';
import { currentBanner } from '@/foundation/banners';
import type { Post } from '@/foundation/records';
import { postOf } from '../testing';
import { approve, decline } from './decisions';

const waiting = { state: 'scheduled_pending', approval_needed_by: ['admin'], approved_by: [] } satisfies Partial<Post>;
const post = postOf('facebook', { text: 'From 30 €', ...waiting });
const approved = { ...post, state: 'scheduled_approved', approved_by: ['admin'] };
const kept = ['Too dear', 'Too dear'];
const refusal = { status: 422, errors: ['Not now'] };

/** Decides as the workspace's owner, and gives what the user sees of it. */
async function play(decision: 'approve' | 'decline', answers: [body: object, status?: number][]) {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getWorkspaces()), [{ id: 1, owner: { id: 7 }, members: [] }]);
  await exchange(app, app.dispatch(getUserProfile()), { id: 7, workspace: 1, settings: {} });
  const notes = { put: jest.fn(), reload: jest.fn(async () => true) };
  let reason = 'Too dear';
  let reasonMeanwhile = '';
  const remarks = { notes, reason, setReason: (text: string) => (reason = text) };
  const decided = app.dispatch(decision === 'approve' ? approve(post, remarks) : decline(post, remarks));
  const left = [...answers];
  while ((await app.service.untaken()).length > 0) {
    const call = await app.service.next();
    // The notes are loaded before a decision is sent, to find its note there if the answer gets lost.
    const [body, status] = call.line.startsWith('GET /api/v1/notes') ? [{}] : (left.shift() ?? []);
    reasonMeanwhile = reason;
    await call.answer(body, { status });
  }
  expect(left).toEqual([]);
  await decided;
  return {
    /** What the dialog for declining holds during the last call, and afterwards. */
    reason: [reasonMeanwhile, reason],
    banner: currentBanner.get()?.message,
    notes: notes.put.mock.calls.length > 0 ? 'added' : notes.reload.mock.calls.length > 0 ? 'reloaded' : 'kept',
  };
}

test.each<[string, ...Parameters<typeof play>, Awaited<ReturnType<typeof play>>]>([
  [
    'counts',
    'approve',
    [[post], [{ post: approved, note: { id: 1 } }]],
    { reason: ['', ''], banner: 'Post approved', notes: 'added' },
  ],
  [
    'is not sent for a post that has changed since it was read',
    'approve',
    [[{ ...post, text: 'From 3 €' }]],
    { reason: kept, banner: 'This post was changed meanwhile. Check it before you approve it.', notes: 'kept' },
  ],
  [
    'that a colleague has forestalled shows as a success',
    'approve',
    [[post], [refusal, 422], [approved]],
    { reason: kept, banner: 'Post approved', notes: 'reloaded' },
  ],
  [
    'that a colleague’s approval has forestalled shows the refusal',
    'decline',
    [[refusal, 422], [approved]],
    { reason: kept, banner: 'Not now', notes: 'reloaded' },
  ],
  [
    'that fails with the service proves nothing about the post',
    'decline',
    [[refusal, 500]],
    { reason: ['', 'Too dear'], banner: 'Not now', notes: 'kept' },
  ],
])('a decision %s (%s)', async (_what, decision, answers, expected) => {
  expect(await play(decision, answers)).toEqual(expected);
});
