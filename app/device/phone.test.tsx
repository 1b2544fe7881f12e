import * as SecureStore from 'expo-secure-store';
import * as Sharing from 'expo-sharing';
import { AppState } from 'react-native';
import { secureStore } from './secureStore';
import { onSharedContent } from './shareIntake';
import { downloaderMark } from './shareTargets.json';

jest.mock('expo-secure-store');
jest.mock('expo-sharing', () => ({
  getSharedPayloads: jest.fn(),
  getResolvedSharedPayloadsAsync: jest.fn(),
  clearSharedPayloads: jest.fn(),
}));
jest.mock('./files', () => ({ copyToCache: async (uri: string) => uri.replace('lent', 'own') }));

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

test('the secure store keeps the order of its operations, also after one has failed', async () => {
  let stored: string | null = 'old';
  jest.mocked(SecureStore.deleteItemAsync).mockRejectedValue(new Error('locked'));
  jest.mocked(SecureStore.setItemAsync).mockImplementation(async (_key, value) => {
    await pause(20);
    stored = value;
  });
  jest.mocked(SecureStore.getItemAsync).mockImplementation(async () => stored);

  const results = [secureStore.remove('token'), secureStore.set('token', 'new'), secureStore.get('token')];
  expect(await Promise.allSettled(results)).toMatchObject([{ status: 'rejected' }, {}, { value: 'new' }]);
});

describe('shared content', () => {
  /** Starts the app by a share, brings it to the front once more, and gives what the listener has heard. */
  async function heardAfter(share: Sharing.SharePayload[]) {
    let waiting = share;
    jest.mocked(Sharing.getSharedPayloads).mockImplementation(() => waiting);
    jest.mocked(Sharing.clearSharedPayloads).mockImplementation(() => (waiting = []));
    const stateChanges = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
    const listener = jest.fn();
    const stop = onSharedContent(listener);
    stateChanges.mock.lastCall?.[1]('active');
    await pause(0);
    stop();
    return listener.mock.calls.flat();
  }

  test.each([
    ['https://a.test', 'composer'],
    [`${downloaderMark}https://a.test`, 'downloader'],
  ])('%s goes to the %s, once', async (value, target) => {
    expect(await heardAfter([{ value, shareType: 'url' }])).toEqual([
      { target, entries: [{ data: 'https://a.test', mimeType: 'text/plain' }] },
    ]);
  });

  test("files arrive as the app's own copies, once", async () => {
    const picture = { value: 'content://1', shareType: 'image' } as const;
    const resolved = { ...picture, contentUri: 'file:///lent/a.gif', contentType: 'image' } as const;
    jest
      .mocked(Sharing.getResolvedSharedPayloadsAsync)
      .mockResolvedValue([{ ...resolved, contentMimeType: null, originalName: null, contentSize: null }]);
    expect(await heardAfter([picture])).toEqual([
      { target: 'composer', entries: [{ data: 'file:///own/a.gif', mimeType: 'image/gif' }] },
    ]);
  });
});
