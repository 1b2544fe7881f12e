import { exchange } from '@/core/testing';
import {
  newPostCorrectDetails,
  newPostEditMediaOptions,
  newPostSetText,
  prepareEditPost,
  saveEditedPost,
} from '@/features/composer-state';
import type { Post } from '@/foundation/records';
import { account, composerWith } from '../testing';
import { canLeave } from './discard';

jest.mock('@/features/text-editor', () => ({ flushEditors: () => {} }));

const text = 'Saved by @mention[Ada](7)';
const post: Post = {
  id: 50,
  account_id: 1,
  user: { id: 7, name: 'Ada', picture: '' },
  state: 'scheduled',
  type: 'status',
  text,
  details: { paid: false },
};

test('an edited post may be left without a question while only its user has changed nothing', async () => {
  const app = await composerWith(account(1, 'tiktok'));
  const mayLeave = () => app.dispatch(canLeave());
  app.dispatch(prepareEditPost(post, app.state().accounts.accounts));
  expect(mayLeave()).toBe(true);
  app.dispatch(newPostCorrectDetails({ paid: undefined, comment: true }, 'tiktok'));
  expect(mayLeave()).toBe(true);
  await exchange(app, app.dispatch(newPostEditMediaOptions(50, 1, 9)), { ...post, album_id: 9 });
  expect(mayLeave()).toBe(true);

  app.dispatch(newPostSetText('Changed'));
  expect(mayLeave()).toBe(false);
  app.dispatch(newPostSetText(text));
  expect(mayLeave()).toBe(true);

  app.dispatch(newPostSetText('Changed'));
  await exchange(app, app.dispatch(saveEditedPost()), post);
  expect(mayLeave()).toBe(true);
});
