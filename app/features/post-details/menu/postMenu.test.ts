import type { Account, Post, Role } from '@/foundation/records';
import { listPostActions, type PostMenuKey } from './postMenu';

const me = { id: 1, name: 'Me' };
const somebody = { id: 2, name: 'Somebody' };
const date = '2026-03-05T10:30:00Z';

/** Each item is its own key. */
const items = new Proxy({} as Record<PostMenuKey, string>, { get: (_, key) => key });

const menu = (post: Partial<Post>, role: Role | undefined, post_actions?: boolean, isInsight?: boolean) =>
  listPostActions(post, items, role, { id: me.id, post_actions }, isInsight).join(' ');

const looking = 'reuse share viewPost';
const scheduled = 'postNow reuse reschedule scheduledToDraft edit editLabel delete viewPost';

test.each<[Role | undefined, boolean | undefined, typeof me, string]>([
  ['owner', false, somebody, scheduled],
  ['admin', undefined, somebody, scheduled],
  ['editor', true, me, scheduled],
  ['editor', true, somebody, looking],
  ['client', true, somebody, scheduled],
  ['client', undefined, me, scheduled],
  ['client', undefined, somebody, looking],
  ['client', false, me, ''],
  [undefined, true, me, looking],
])('%s with post_actions %s on a post by %j', (role, mayPost, user, rows) => {
  expect(menu({ state: 'scheduled', user }, role, mayPost)).toBe(rows);
});

test.each<[Partial<Post>, string]>([
  [{ state: 'recycling', recycling: true, scheduled_at: date, isComingRun: true }, 'reuse'],
  [{ state: 'failed', recycling: true, scheduled_at: date }, 'postNow reuse reschedule edit editLabel delete viewPost'],
  [{ state: 'published' }, 'postNow markAsPosted reuse edit editLabel delete'],
  [{ state: 'published', post_link: 'https://example.com/1' }, 'reuse edit editLabel delete'],
  [{ state: 'draft' }, 'use edit editLabel delete viewPost'],
  [{ state: 'draft', scheduled_at: date }, 'use edit editLabel delete viewPost draftToScheduled'],
  [
    { state: 'draft', account: { id: 3 } as Account, scheduled_at: date },
    'use edit editLabel delete viewPost editDate postNow draftToScheduled',
  ],
  [{ state: 'failed' }, 'postNow reuse reschedule edit editLabel delete viewPost'],
  [{ state: 'recurring' }, 'editRecurringOptions reuse edit editLabel delete viewPost'],
  [
    { state: 'recycling_paused', recycling: true },
    'editRecyclingOptions pauseRecyclingOptions reuse edit editLabel delete viewPost',
  ],
  [{ state: 'scheduled_pending' }, 'reuse edit editLabel delete'],
  [{ state: 'draft_private' }, 'reuse edit editLabel delete'],
])('an admin on %j', (post, rows) => {
  expect(menu({ ...post, user: somebody }, 'admin')).toBe(rows);
});

test.each<[Role, Post['approval_needed_by'], string]>([
  ['owner', ['admin'], ''],
  ['client', ['client'], ''],
  ['editor', ['admin'], 'resubmit '],
  ['owner', ['client'], 'resubmit '],
  ['admin', undefined, 'resubmit '],
])('%s on a declined post that awaits %j', (role, approval_needed_by, first) => {
  expect(menu({ state: 'scheduled_declined', user: me, approval_needed_by }, role)).toBe(
    `${first}edit editLabel delete viewPost`,
  );
});

test("in analytics the role does not count, and others' posts can be reported, also those without an author", () => {
  expect(menu({ user: me }, 'client', true, true)).toBe(looking);
  expect(menu({ user: somebody }, 'owner', true, true)).toBe(`${looking} markAsInappropriate reportContent`);
  expect(menu({}, 'owner', true, true)).toBe(`${looking} markAsInappropriate reportContent`);
  // Reuse and Share lead into the composer.
  expect(menu({ user: me }, 'client', false, true)).toBe('viewPost');
});
