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
