import { playPlatform } from '@/device/testing';
import { newPostShareData, postUploadCallbacks, prepareEditPost } from '@/features/composer-state';
import { photo, savedPost, upload } from '@/features/composer-state/testing';
import { pasteImages, uploadSharedFiles } from './uploadSharedFiles';
import { account, composerWith, shown } from '../testing';

test('on iOS a share of mixed media is refused whole', async () => {
  playPlatform('ios');
  const app = await composerWith();
  app.dispatch(newPostShareData(['image/png', 'video/mp4'].map(mimeType => ({ data: 'file:///a', mimeType }))));
  app.dispatch(uploadSharedFiles());
  expect(shown()).toMatch('You cannot mix');
  expect(await app.service.untaken()).toEqual([]);
  expect(app.state().newPost).toMatchObject({ shareData: null, customizations: { default: { type: 'status' } } });
});

test('a GIF is pasted alone or not at all', async () => {
  const app = await composerWith();
  const file = (type: string) => ({ uri: `file:///${type}`, name: 'a', type });
  app.dispatch(pasteImages([file('image/png'), file('image/gif')]));
  expect([shown(), app.state().newPost.shareData]).toEqual([expect.stringMatching('You cannot mix'), null]);
  app.dispatch(pasteImages([file('image/gif')]));
  expect(app.state().newPost.shareData).toHaveLength(1);
});

test('nothing is pasted into a published post, whose network takes no other media', async () => {
  const app = await composerWith();
  app.dispatch(
    prepareEditPost(savedPost({ account: account(1, 'facebook'), state: 'published', post_link: 'https://a.b' })),
  );
  app.dispatch(pasteImages([{ uri: 'file:///a.png', name: 'a.png', type: 'image/png' }]));
  expect([shown(), app.state().newPost.shareData]).toEqual([expect.stringMatching('Facebook does not support'), null]);
});

test('a picture that was pasted just before another screen opened still waits when an earlier upload ends', async () => {
  const app = await composerWith();
  app.dispatch(pasteImages([{ uri: 'file:///a.png', name: 'a.png', type: 'image/png' }]));
  postUploadCallbacks(app.dispatch).onResponse(photo(1), upload('earlier'));
  expect(app.state().newPost.shareData).toHaveLength(1);
});
