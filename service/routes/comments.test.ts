import type { PostComment } from '@/foundation/records';

import { first, withService } from '../testing/client';

const { service, workspace, as } = withService();

const page = () => first(workspace().accounts);
const pathOf = (postId: number | string) => `posts/${postId}/comments`;
const published = () => first(workspace().posts, post => post.state === 'published' && post.account_id === page().id);
const list = async (path: string) => (await as('demo')<PostComment[]>(`GET ${path}`)).body;

test('a comment and its replies stay until it is deleted', async () => {
  const [path, account_id] = [pathOf(published().id), page().id];
  const media = { id: 'external', type: 'gif', path: 'https://example.com/a.gif' };
  const added = await as('demo')<PostComment>(`PUT ${path}/add_comment`, { account_id, comment: { text: '', media } });
  const { id, uri } = added.body;
  expect((await list(path)).at(-1)).toMatchObject({ id, media, account: { id: account_id }, can_delete: true });

  const reply = (body: object) => as('demo')(`PUT ${path}/${id}/add_reply`, { account_id, uri, ...body });
  expect((await reply({ reply: { text: ' ', media: null } })).status).toBe(422);
  expect((await reply({ reply: { text: 'Hi' }, uri: 'other' })).status).toBe(422);
  await reply({ reply: { text: 'Hi' } });
  expect(await list(`${path}/${id}/replies?uri=${uri}`)).toMatchObject([{ text: 'Hi' }]);

  expect((await as('client')(`DELETE ${path}/${id}?account_id=${account_id}`)).status).toBe(403);
  expect((await as('demo')(`DELETE ${path}/${id}?account_id=${account_id}`)).body).toEqual({ comment_id: id });
  expect((await list(path)).map(comment => comment.id)).not.toContain(id);
});

test("somebody else's post is reached only through an account of the workspace, and its comments can't be deleted", async () => {
  const path = pathOf('trending-1');
  const foreign = first(service().db.workspaces.at(-1)?.accounts ?? []);
  expect((await as('demo')(`GET ${path}?account_id=${foreign.id}`)).status).toBe(404);
  const comment = first(await list(`${path}?account_id=${page().id}`));
  expect((await as('demo')(`DELETE ${path}/${comment.id}?account_id=${page().id}`)).status).toBe(403);
});
