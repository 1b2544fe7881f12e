import { launchSignedIn, switchWorkspace } from '@/core/testing';
import { newPostEditAutoDelete, prepareEditPost, saveEditedPost } from '@/features/composer-state';
import type { Post } from '@/foundation/records';
import { saveOption } from './saveOption';

const post: Post = {
  id: 50,
  account_id: 1,
  user: { id: 7, name: 'Ada', picture: '' },
  state: 'scheduled',
  type: 'status',
  text: 'Saved',
  details: {},
};

test('an edit stays in its workspace when a reminder switches to others, and so do its options', async () => {
  const app = await launchSignedIn();
  app.dispatch(prepareEditPost(post));
  for (const id of [2, 3]) await switchWorkspace(app, id);
  while ((await app.service.untaken()).length > 0) await app.service.next();

  for (const [save, calls] of [
    [saveOption(newPostEditAutoDelete), 1],
    [saveEditedPost(), 2],
  ] as const) {
    const saving = app.dispatch<Promise<unknown>>(save);
    for (let left = calls; left > 0; left--) {
      const call = await app.service.next();
      expect(call.headers['Kavori-Workspace-Id']).toBe('1');
      await call.answer(post);
    }
    expect(await saving).toBeTruthy();
  }

  app.dispatch(prepareEditPost(post));
  void app.dispatch(saveEditedPost());
  expect((await app.service.next()).headers['Kavori-Workspace-Id']).toBe('3');
});
