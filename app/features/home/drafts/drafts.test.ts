import { generateDraftPostParams } from './drafts';

test('each draft gets an id of its own', () => {
  const networks = { default: { type: 'status' } };
  const first = generateDraftPostParams('draft_private', networks);
  expect(first).toEqual({ state: 'draft_private', posts: [{ id: expect.stringMatching(/^post_\d+$/), networks }] });
  expect(generateDraftPostParams('draft_private', networks).posts).not.toEqual(first.posts);
});
