import { playPlatform } from '@/device/testing';
import { newPostShareData } from '@/features/composer-state';
import { uploadSharedFiles } from './uploadSharedFiles';
import { composerWith, shown } from '../testing';

test('on iOS a share of mixed media is refused whole', async () => {
  playPlatform('ios');
  const app = await composerWith();
  app.dispatch(newPostShareData(['image/png', 'video/mp4'].map(mimeType => ({ data: 'file:///a', mimeType }))));
  app.dispatch(uploadSharedFiles());
  expect(shown()).toMatch('You cannot mix');
  expect(await app.service.untaken()).toEqual([]);
  expect(app.state().newPost).toMatchObject({ shareData: null, customizations: { default: { type: 'status' } } });
});
