import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { launchSignedIn } from '@/core/testing';
import { Image } from '@/device/image';
import type { UploadInfo } from '@/foundation/records';
import {
  mediaLibrarySearchTextChange,
  mediaLibrarySetMediaProgress,
  mediaLibraryUploadMediaStart,
  reloadMyMedia,
} from '../actions';
import { MediaLibraryList } from './MediaLibraryList';

require('@shopify/flash-list/jestSetup');

// Every tile has one, so its calls tell which tiles were drawn.
jest.mock('@/device/image', () => ({ Image: jest.fn(() => null) }));
const drawn = () => jest.mocked(Image).mock.calls.map(([{ source }]) => source);

const upload = (uri: string, progress = 0): UploadInfo => ({
  uploadId: uri,
  workspaceId: '1',
  file: { uri },
  mediaType: 'photo',
  progress,
  uploaded: false,
  failed: false,
});

test("one file's progress draws its own tile again, and no other", async () => {
  const { store, dispatch, service } = await launchSignedIn();
  for (const uri of ['first', 'second']) dispatch(mediaLibraryUploadMediaStart(upload(uri)));
  render(
    <Provider store={store}>
      <MediaLibraryList source={null} labelsLoad={{ current: undefined }} />
    </Provider>,
  );
  const media = [{ id: 1, type: 'photo', thumbnail: 'stored' }];
  await act(async () => (await service.next()).answer({ media, total: 1 }));
  expect(new Set(drawn())).toEqual(new Set(['first', 'second', 'stored']));

  jest.mocked(Image).mockClear();
  await act(async () => dispatch(mediaLibrarySetMediaProgress(40, upload('first', 40))));
  expect(screen.getByText('40%')).toBeTruthy();
  expect(drawn()).toEqual(['first']);
});

test('what may have arrived is looked for with the search that is open', async () => {
  const { store, dispatch, service } = await launchSignedIn();
  dispatch(mediaLibrarySearchTextChange('fjord'));
  render(
    <Provider store={store}>
      <MediaLibraryList source={null} labelsLoad={{ current: undefined }} />
    </Provider>,
  );
  await act(async () => (await service.next()).answer({ media: [], total: 0 }));
  await act(async () => dispatch(reloadMyMedia()));
  expect((await service.next()).line).toContain('search=fjord');
});
