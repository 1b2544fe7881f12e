import { FlashList } from '@shopify/flash-list';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { launch } from '@/core/testing';
import { getAlbumPage, requestGalleryPermission } from '@/device/gallery';
import { openAppSettings } from '@/device/links';
import type { GalleryEntry } from '@/device/types';
import { showError } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import { TimeProvider } from '@/foundation/time';
import { AppStrings, translate } from '@/i18n';
import { refreshRecentDownloads } from '../actions';
import { RecentDownloadsScreen } from './RecentDownloadsScreen';

require('@shopify/flash-list/jestSetup');

jest.mock('@/device/platform', () => ({ ...jest.requireActual('@/device/platform'), isAndroid: true, isIOS: false }));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@/device/downloads', () => ({}));
jest.mock('@/device/gallery', () => ({ getAlbumPage: jest.fn(), requestGalleryPermission: jest.fn() }));
jest.mock('@/device/galleryPicture', () => ({ GalleryPicture: () => null }));
jest.mock('@/device/links', () => ({ openAppSettings: jest.fn() }));
jest.mock('@/foundation/banners', () => ({ ...jest.requireActual('@/foundation/banners'), showError: jest.fn() }));
jest.mock('@/foundation/dialogs', () => ({ confirm: jest.fn() }));

const album = Array.from({ length: 25 }, (_, index): GalleryEntry => ({
  node: { image: { uri: `content://${index}`, filename: `${index}.png`, fileSize: 1500 }, timestamp: 0, type: 'image' },
}));

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(requestGalleryPermission).mockResolvedValue(true);
  jest.mocked(getAlbumPage).mockImplementation(async (_name, first, after = 0) => ({
    entries: album.slice(after, after + first),
    endCursor: after + first,
    hasNextPage: after + first < album.length,
  }));
});

async function open() {
  const { store, dispatch } = await launch();
  render(
    <Provider store={store}>
      <TimeProvider timeZone="UTC" language="en" weekStartsOnMonday>
        <RecentDownloadsScreen />
      </TimeProvider>
    </Provider>,
  );
  await act(async () => {});
  return dispatch;
}

async function expectFailureThenRetry(text: string | RegExp) {
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText(translate(AppStrings.TOOLS_NO_DOWNLOADS_YET))).toBeNull();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' }), {}));
  expect(screen.getByText('0.png')).toBeTruthy();
}

test('an album of 25 comes in two pages, and is not asked for a third', async () => {
  await open();
  const list = () => screen.UNSAFE_getByType(FlashList as never).props;
  await act(async () => list().onEndReached());
  await act(async () => list().onEndReached());
  expect(list().data).toHaveLength(25);
  expect(jest.mocked(getAlbumPage).mock.calls).toEqual([
    ['Kavori', 20, 0],
    ['Kavori', 10, 20],
  ]);
});

test('a refused permission is told as such, in place of the list and at a later reload', async () => {
  jest.mocked(requestGalleryPermission).mockResolvedValueOnce(false);
  const dispatch = await open();
  expect(getAlbumPage).not.toHaveBeenCalled();
  await expectFailureThenRetry(/storage/i);

  jest.mocked(requestGalleryPermission).mockResolvedValue(false);
  await act(async () => dispatch(refreshRecentDownloads(true)));
  expect(showError).toHaveBeenCalledWith(expect.stringMatching(/storage/i));
  expect(screen.getByText('0.png')).toBeTruthy();
});

test('an error of the gallery offers the settings, and leaves a retry', async () => {
  jest.mocked(getAlbumPage).mockRejectedValueOnce(new Error('Not mounted'));
  jest.mocked(confirm).mockResolvedValue(true);
  await open();
  expect(confirm).toHaveBeenCalledWith('Could not load media', 'Not mounted', { text: 'Settings' });
  expect(openAppSettings).toHaveBeenCalled();
  await expectFailureThenRetry('Could not load media');
});
