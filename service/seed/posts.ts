import type { Account, PostState } from '@/foundation/records';

import type { Db, PostRow, UserRow, WorkspaceRow } from '../state/db';
import { addNote, linkOf, obstacleOf } from '../state/posts';
import { mayPost } from '../state/rights';
import { addDays, dateIn, day, hour, iso, startOfDay } from '../state/time';
import { contentWriter } from './content';
import { withHashtags } from './hashtags';
import { cycle, randomFrom } from './random';
import { storiesOf } from './stories';
import { failures, ideas, objections, requests } from './stories/formats';

const hours = [7.5, 9, 9, 10.25, 12, 12.5, 14, 15.75, 17, 18, 18, 19.5, 21];

const rarePast: PostState[] = ['failed', 'failed', 'published_deleted', 'published_hidden', 'draft'];
const rareFuture: PostState[] = ['draft', 'draft', 'scheduled_pending', 'scheduled_approved'];

/** Tomorrow has a post in each of these states, so that no test has to search for one. */
const datedStates = [
  ['scheduled', 8],
  ['approved', 9.5],
  ['scheduled_approved', 11.25],
  ['scheduled_pending', 12.5],
  ['scheduled_declined', 14],
  ['draft', 16.75],
  ['draft_dated', 18],
] as const;

const recyclingStates: PostState[] = [
  'recycling',
  'recycling',
  'recycling_active',
  'recycling_paused',
  'recycling_expired',
  'recycling_failed',
  'recycling_pending',
  'recycling_declined',
];

/** Posts for half a year back and three months ahead, the same on every run. */
export function seedPosts(db: Db, workspace: WorkspaceRow, pace: 'busy' | 'quiet') {
  const random = randomFrom(workspace.name);
  const write = contentWriter(workspace, random);
  const { accounts, owner } = workspace;
  const now = db.now();
  const { timezone } = owner.settings;
  const today = dateIn(timezone, now);
  const midnight = (days: number) => startOfDay(addDays(today, days), timezone);
  const writers = workspace.members.filter(member => mayPost(member) && !member.pending_invitation);
  const authors = new Map(
    accounts.map(({ id }) => [id, [owner, ...writers.filter(({ access }) => access.has(id)).map(({ user }) => user)]]),
  );
  const editor = writers.find(({ role }) => role === 'editor')?.user ?? owner;
  const favourites = accounts.slice(0, 3);

  function add(state: PostState, account: Account | undefined, time?: number, more?: Partial<PostRow>) {
    const post: PostRow = {
      id: db.nextId(),
      account_id: account?.id,
      account_type: account?.type,
      author: random.pick(authors.get(account?.id ?? 0) ?? [owner]),
      state,
      scheduled_at: time === undefined ? undefined : iso(time),
      labels: random.chance(0.4) ? [random.pick(workspace.labels)] : [],
      notes: [],
      ...write(account),
      ...more,
    };
    if (account && state.startsWith('published')) post.post_link = linkOf(db, account, post.id);
    if (state === 'published' && post.media && post.text)
      post.text = withHashtags(post, post.id, workspace.name.split(' ', 1).join());
    if (account && state.endsWith('failed')) post.error = obstacleOf(account) ?? cycle(failures, post.id);
    if (post.details.type === 'offer')
      post.details = { start: iso(time ?? now), end: iso((time ?? now) + 14 * day), ...post.details };
    if (/pending|declined|approved/.test(state)) seedApproval(post);
    workspace.posts.push(post);
    return post;
  }

  function note(post: PostRow, user: UserRow, hoursAgo: number, text: string, reason?: 'approved' | 'declined') {
    const automatic = reason && { reason, automatic_text: `${user.name} ${reason} this post` };
    addNote(db, post, user, { text, created_at: iso(now - hoursAgo * hour), read: hoursAgo > 3, ...automatic });
  }

  function seedApproval(post: PostRow) {
    const isApproved = post.state.endsWith('approved');
    const needsClient = favourites.some(({ id }) => id === post.account_id);
    if (authors.get(post.account_id ?? 0)?.includes(editor)) post.author = editor;
    post.approval_needed_by = needsClient ? ['admin', 'client'] : ['admin'];
    post.approved_by = isApproved ? post.approval_needed_by : [];
    const reviewer = [owner, ...writers.map(({ user }) => user)].find(user => user !== post.author);
    const mention = reviewer ? `@mention[${reviewer.name}](${reviewer.id}) ` : '';
    note(post, post.author, 26, mention + cycle(requests, post.id));
    if (isApproved) note(post, owner, 2, '', 'approved');
    if (post.state.endsWith('declined')) note(post, owner, 2, cycle(objections, post.id), 'declined');
  }

  function stateAt(time: number, account: Account): PostState {
    const [isRare, past, future] = [random.chance(0.12), random.pick(rarePast), random.pick(rareFuture)];
    if (time <= now) return isRare ? past : 'published';
    if (account.locked) return 'scheduled_locked';
    if (!account.permissions.can_access) return 'scheduled_reauth';
    return isRare ? future : 'scheduled';
  }

  for (let days = -180; days <= 90; days++) {
    const count = pace === 'busy' ? 4 + random.below(days > 30 ? 4 : 13) : random.below(2);
    const start = count > 0 ? midnight(days) : 0;
    for (let index = 0; index < count; index++) {
      const account = random.pick(random.chance(0.4) ? favourites : accounts);
      const time = start + random.pick(hours) * hour;
      add(stateAt(time, account), account, time);
    }
  }

  const favourite = (index: number) => cycle(favourites, index);
  const [yesterday, tomorrow] = [midnight(-1), midnight(1)];
  datedStates.forEach(([state, time], index) => add(state, favourite(index), tomorrow + time * hour));
  rarePast.slice(1, 4).forEach((state, index) => add(state, favourite(index), yesterday + (8 + index) * hour));
  // Reminders: one still to come, and one that is due and waits to be posted by hand.
  add('scheduled', favourite(1), tomorrow + 16 * hour).details.reminder = true;
  const due = add('published', favourite(1), yesterday + 16 * hour);
  due.details.reminder = true;
  due.post_link = undefined;

  for (let index = 0; index < (pace === 'busy' ? 26 : 2); index++) add('draft', random.pick(accounts));
  add('draft_undated', favourite(0));

  const stories = storiesOf(workspace);
  const drafts = stories.some(({ motif }) => motif === 'guide')
    ? ideas
    : stories.map(({ title, motif }) => [title, motif] as const).slice(0, 6);
  drafts.forEach(([text, motif], index) => {
    const photo = stories.find(story => story.motif === motif)?.photos[0];
    add(index % 2 === 0 ? 'draft_public' : 'draft_private', undefined, undefined, {
      type: photo ? 'photo' : 'status',
      text,
      media: photo && [photo],
      link: undefined,
      author: cycle([owner, owner, editor], index),
    });
  });

  for (const [index, repeat] of (['daily', 'weekly', 'monthly'] as const).entries()) {
    const dates = { start_date: iso(tomorrow + 10 * hour), end_date: iso(tomorrow + 120 * day) };
    const { details } = add('recurring', favourite(index));
    Object.assign(details, dates, { repeat, repeat_rate: 1, days_of_week: repeat === 'weekly' ? [0, 3] : [] });
  }

  function recycle(state: PostState, account: Account, index: number) {
    const { details } = add(state, account);
    const start_date = iso(midnight(index + 2) + 11 * hour);
    Object.assign(details, { gap: 1 + (index % 3), gap_freq: 'Week', start_date, label: '' });
  }

  recyclingStates.forEach((state, index) => recycle(state, favourite(index), index));
  for (const account of accounts.filter(obstacleOf)) {
    const obstacle = account.locked ? 'locked' : 'reauth';
    add(`scheduled_${obstacle}`, account, tomorrow + 17 * hour);
    recycle(`recycling_${obstacle}`, account, 0);
  }
}
