import { launchSignedIn } from '@/core/testing';
import { hasChanges, newPostSetLabels, prepareEditPost } from '@/features/composer-state';
import { playSave, savedPost } from '@/features/composer-state/testing';
import { generateDraftPostParams } from './drafts';
import { saveEditedDraft } from './saving';

test('each draft gets an id of its own', () => {
  const networks = { default: { type: 'status' } };
  const first = generateDraftPostParams('draft_private', networks);
  expect(first).toEqual({ state: 'draft_private', posts: [{ id: expect.stringMatching(/^post_\d+$/), networks }] });
  expect(generateDraftPostParams('draft_private', networks).posts).not.toEqual(first.posts);
});

test('a saved idea has no changes to lose, also where a label was taken off it', async () => {
  const app = await launchSignedIn();
  const idea = savedPost({ state: 'draft', labels: [{ id: 1, name: 'Offers', color: '#000000' }] });
  app.dispatch(prepareEditPost(idea));
  app.dispatch(newPostSetLabels([]));
  expect(hasChanges(app.state())).toBe(true);
  await playSave(app, app.dispatch(saveEditedDraft()), idea);
  expect(hasChanges(app.state())).toBe(false);
});
