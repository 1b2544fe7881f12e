import { MEDIA_LIBRARY_MEDIA_PROGRESS, NEW_POST_MEDIA_PROGRESS } from '@/core/actionTypes';
import { localAction } from '@/core/store/localAction';
import { launchSignedIn, switchWorkspace } from '@/core/testing';
import { newPostSetText } from '@/features/composer-state';
import { waitingEditors } from './waitingText';

test('the last keys before a workspace switch are written while its accounts are still selected', async () => {
  const app = await launchSignedIn();
  const editor = {
    flush() {
      waitingEditors.delete(editor);
      app.dispatch(newPostSetText(`Typed in workspace ${app.state().auth.workspaceId}`));
    },
    discard: () => {},
  };
  waitingEditors.add(editor);
  await switchWorkspace(app, 2);
  expect(app.state().newPost.customizations.default.text).toBe('Typed in workspace 1');
});

test.each([MEDIA_LIBRARY_MEDIA_PROGRESS, NEW_POST_MEDIA_PROGRESS] as const)(
  'typing goes on waiting beside %s',
  async type => {
    const app = await launchSignedIn();
    const editor = { flush: jest.fn(), discard: () => {} };
    waitingEditors.add(editor);
    app.dispatch(localAction(type, { progress: 5, uploadInfo: { uploadId: 'a' } }));
    waitingEditors.delete(editor);
    expect(editor.flush).not.toHaveBeenCalled();
  },
);
