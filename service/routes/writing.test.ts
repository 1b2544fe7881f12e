import type { HashtagSuggestion, Mention, Person } from '@/foundation/records';

import { first, withService } from '../testing/client';

const { user, workspace, as } = withService();

test.each([
  ['twitter', 'jan_', { id: 'jan_eriksen' }],
  ['mastodon', 'jan_eriksen@fj', { id: 'jan_eriksen@fjord.example.org' }],
  ['bluesky', 'eriksen', { username: 'jan-eriksen.example.com' }],
  ['facebook', 'JAN%20E', { name: 'Jan Eriksen', id: expect.stringMatching(/^\d+$/) }],
])('%s names an account in its own way', async (network, keyword, mention) => {
  const { body } = await as('demo')<Mention[]>(`GET mentions/${network}?q=${keyword}&mentioning=false`);
  expect(body).toMatchObject([mention]);
});

test.each(['youtube', 'constructor'])('%s has no mentions', async network => {
  expect((await as('demo')(`GET mentions/${network}?q=a`)).status).toBe(404);
});

test("a post's members are those who see its account, the asking one included", async () => {
  const post = first(workspace().posts, ({ account_id }) => account_id !== undefined);
  const editor = first(workspace().members, member => member.user === user('editor'));
  editor.access.clear();
  const ids = (await as('demo')<Person[]>(`GET mentions/post_members/${post.id}`)).body.map(({ id }) => id);
  expect(ids).toContain(user('demo').id);
  expect(ids).not.toContain(user('editor').id);
});

test('hashtags come in every grade, for a text as for a picture, and none for nothing', async () => {
  const grades = async (query: string) =>
    new Set((await as('demo')<HashtagSuggestion[]>(`GET hashtags?${query}`)).body.map(({ color }) => color)).size;
  expect([await grades('text=Fjords'), await grades('text=&image=a.png'), await grades('text=1%202')]).toEqual([
    5, 5, 0,
  ]);
});

test('a completion can be appended as it is', async () => {
  const complete = async (prompt: string) =>
    (await as('demo')<{ text: string }>('PUT ai/text', { providers: [], prompt, mode: 'complete' })).body.text;
  expect(await complete('Lofoten in May.')).toMatch(/^ (?!.*Lofoten)\S/);
  expect(await complete('Lofoten in May. ')).toMatch(/^\S/);
});
