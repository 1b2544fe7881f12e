import type { Note, Post } from '@/foundation/records';

import type { Who } from '../seed/users';
import { first, withService } from '../testing/client';

const { as, user, workspace } = withService();

const ideaOf = (who: Who, state: string) =>
  first(workspace().posts, post => post.state === state && post.author === user(who));
const mention = (who: Who) => `@mention[${user(who).name}](${user(who).id})`;

test.each<[Who, Who, string, edit: number, change: number]>([
  ['editor', 'editor', 'draft_public', 200, 200],
  ['admin', 'editor', 'draft_public', 200, 403],
  ['editor', 'demo', 'draft_public', 403, 403],
  ['undecided', 'demo', 'draft_public', 403, 403],
  ['demo', 'editor', 'draft_private', 404, 404],
])('%s on the idea of %s in %s: an edit gives %i, a switch %i', async (who, author, state, edit, change) => {
  const path = `posts/${ideaOf(author, state).id}`;
  const edited = await as(who)<Post>(`PUT ${path}`, { type: 'status', text: 'New', details: {} });
  const switched = await as(who)(`PUT ${path}/update_draft_state`, { state: 'draft_private' });
  expect([edited.status, switched.status]).toEqual([edit, change]);
  expect(edited.body.text).toBe(edit === 200 ? 'New' : undefined);
});

test('a mention notifies a member once, and only one who may see the post', async () => {
  const notes = `posts/${ideaOf('demo', 'draft_public').id}/notes`;
  const text = `${mention('editor')} ${mention('demo')} ${mention('stranger')}`;
  const before = user('demo').notifications.length;

  const note = await as('demo')<Note>(`POST ${notes}`, { text });
  await as('demo')(`PATCH ${notes}/${note.body.id}`, { text: `${text} ${mention('admin')}` });
  await as('demo')(`POST posts/${ideaOf('demo', 'draft_private').id}/notes`, { text });

  const counts = (['editor', 'admin', 'stranger', 'demo'] as const).map(who => user(who).notifications.length);
  expect(counts).toEqual([1, 1, 0, before]);
  expect(user('editor').notifications[0]?.details.description).toBe('Priya Raman Maya Lindqvist Victor Stone');
});
