import { render, screen } from '@testing-library/react-native';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { File } from 'expo-file-system';
import * as ImagePicker from 'expo-image-picker';
import * as Network from 'expo-network';
import * as SecureStore from 'expo-secure-store';
import * as Sharing from 'expo-sharing';
import { AppState, Linking } from 'react-native';
import Share from 'react-native-share';
import { Captcha } from './captcha';
import { fileIn } from './fileIn';
import { copyToCache } from './files';
import { MissingAppError } from './missingApp';
import { localStore } from './localStorage';
import { watchConnection } from './network';
import { pickFromGallery } from './pickers';
import { isIOS } from './platform';
import { secureStore } from './secureStore';
import { share } from './share';
import { onSharedContent } from './shareIntake';
import { downloaderMark } from './shareTargets.json';
import type { ShareOptions } from './types';
import { WebView } from './webView';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn(), getNetworkStateAsync: jest.fn() }));
jest.mock('react-native-share', () => ({
  Social: {},
  isPackageInstalled: jest.fn(),
  shareSingle: jest.fn(),
  open: jest.fn(),
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-secure-store');
jest.mock('expo-sharing', () => ({
  getSharedPayloads: jest.fn(),
  getResolvedSharedPayloadsAsync: jest.fn(),
  clearSharedPayloads: jest.fn(),
}));
jest.mock('./files', () => ({ copyToCache: jest.fn(async (uri: string) => uri.replace('lent', 'own')) }));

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

test('a value too long for a row of Android’s database comes back whole', async () => {
  const records = JSON.stringify(Array.from({ length: 300_000 }, (_, id) => `${id}😀`));
  await localStore.set('root', records);
  expect(await localStore.get('root')).toBe(records);

  const rows = (await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())).map(([, row]) => row ?? '');
  const fits = (row: string) => new TextEncoder().encode(row).length < 2_000_000;
  expect([rows.every(fits), rows.some(row => /[\uD800-\uDBFF]$/.test(row))]).toEqual([!isIOS, false]);
});

describe('shared content', () => {
  /** Starts the app by a share, brings it to the front once more, and gives what the listener has heard. */
  async function heardAfter(share: Sharing.SharePayload[]) {
    let waiting = share;
    // As on a phone, each answer is made anew.
    jest.mocked(Sharing.getSharedPayloads).mockImplementation(() => waiting.map(payload => ({ ...payload })));
    jest.mocked(Sharing.clearSharedPayloads).mockImplementation(() => (waiting = []));
    const stateChanges = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
    const listener = jest.fn();
    const stop = onSharedContent(listener, () => listener('failed'));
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

  test("files arrive as the app's own copies, once; an iPhone takes them also beside a link that is out of reach", async () => {
    const lent = 'file:///lent/a.gif';
    const picture = { value: isIOS ? lent : 'content://1', shareType: 'image', mimeType: 'image/gif' } as const;
    const details = {
      contentType: 'image',
      contentMimeType: 'image/gif',
      originalName: null,
      contentSize: null,
    } as const;
    const resolve = jest.mocked(Sharing.getResolvedSharedPayloadsAsync);
    if (isIOS) resolve.mockRejectedValue(new Error('offline'));
    else resolve.mockResolvedValue([{ ...picture, ...details, contentUri: lent }]);

    expect(await heardAfter(isIOS ? [picture, { value: 'https://a.test', shareType: 'url' }] : [picture])).toEqual([
      { target: 'composer', entries: [{ data: 'file:///own/a.gif', mimeType: 'image/gif' }] },
    ]);

    jest.mocked(copyToCache).mockRejectedValueOnce(new Error('No space left'));
    expect(await heardAfter([picture])).toEqual(['failed']);
  });

  test('a text file gives what it says, not its address', async () => {
    jest.spyOn(File.prototype, 'text').mockResolvedValue('\uFEFFHello\n');
    const lent = 'file:///lent/a.txt';
    const shared = isIOS
      ? ({ value: lent, shareType: 'file', mimeType: 'text/plain' } as const)
      : ({ value: 'content://1', shareType: 'text', mimeType: 'text/*' } as const);
    const details = { contentType: 'text', contentMimeType: null, originalName: null, contentSize: null } as const;
    jest
      .mocked(Sharing.getResolvedSharedPayloadsAsync)
      .mockResolvedValue([{ ...shared, ...details, contentUri: lent }]);
    expect(await heardAfter([shared])).toEqual([
      { target: 'composer', entries: [{ data: 'Hello', mimeType: 'text/plain' }] },
    ]);
  });
});

test('a picked file has the type of its content', async () => {
  const converted = { uri: 'file:///picked/a.jpeg', mimeType: 'image/heic', width: 1, height: 1 };
  jest.mocked(ImagePicker.launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [converted] });
  // Only an iPhone has really converted it.
  expect(await pickFromGallery('images', 1)).toMatchObject([{ type: isIOS ? 'image/jpeg' : 'image/heic' }]);
});

test("a file's address holds nothing that Android's file system or gallery would trip over", () => {
  const { uri } = fileIn({ uri: 'file:///cache' }, "it's [1]|a,b&c@d! é~*#?%.jpg");
  expect(uri).toMatch(/^file:\/\/\/cache\/[\w.%-]+$/);
  expect(decodeURIComponent(uri)).toBe("file:///cache/it's [1]|a,b&c@d! é~*#?%.jpg");
});

describe('sharing', () => {
  const [file, done] = ['file:///a.mp4', { success: true, message: '' }];

  test.each([
    [{ social: 'instagramstories', backgroundVideo: file, appId: '1' }, true],
    [{ social: 'facebook' }, true],
    [{ social: 'twitter', urls: [file] }, true],
    [{ social: 'twitter' }, false],
  ] satisfies [Partial<ShareOptions>, boolean][])('%j needs its app: %s', async (options, needsApp) => {
    jest.mocked(Share.shareSingle).mockResolvedValue(done);
    const outcome = (isInstalled: boolean) => {
      jest.mocked(Share.isPackageInstalled).mockResolvedValue({ isInstalled, message: '' });
      return share({ message: 'Hi', ...options }).catch(error => error);
    };
    expect(await outcome(true)).toBe(true);
    // An iPhone's side of the library looks for the app itself.
    expect(await outcome(false)).toEqual(needsApp && !isIOS ? expect.any(MissingAppError) : true);
  });

  test('a file that its app refuses as a list goes to the sheet, by itself', async () => {
    jest.mocked(Share.isPackageInstalled).mockResolvedValue({ isInstalled: true, message: '' });
    jest.mocked(Share.shareSingle).mockRejectedValue(new Error('not_available'));
    jest.mocked(Share.open).mockResolvedValue(done);
    expect(await share({ social: 'twitter', message: 'Hi', urls: [file] })).toBe(true);
    expect(Share.open).toHaveBeenCalledWith({ message: 'Hi', url: file, failOnCancel: false });
  });
});

test("the captcha's page reports through Android's bridge, which bears no second argument", () => {
  const onError = jest.fn();
  const texts = { siteKey: 'key', scriptUrl: 'https://a.test/api.js', baseUrl: 'https://a.test', title: 'Check' };
  render(<Captcha {...texts} onVerify={() => {}} onClose={() => {}} onError={onError} />);
  const { source, onMessage } = screen.getByLabelText('Check').props;

  function postMessage(data: string, ...rest: unknown[]) {
    if (rest.length > 0) throw new TypeError('Not a list of ports.');
    onMessage({ nativeEvent: { data } });
  }
  const page = {
    window: { ReactNativeWebView: { postMessage } },
    document: { createElement: () => ({}), head: { append: (script: { onerror(): void }) => script.onerror() } },
    setTimeout() {},
    setInterval() {},
  };
  const { runInNewContext } = jest.requireActual<{ runInNewContext(code: string, globals: object): void }>('node:vm');
  runInNewContext(source.html.split(/<\/?script>/)[1], page);
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a page’s link for a new window goes to the browser, any other scheme nowhere', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(<WebView title="Chat" source={{ uri: 'https://chat.test' }} />);
  const { onOpenWindow } = screen.getByLabelText('Chat').props;
  for (const targetUrl of ['https://help.test/a', 'tel:1']) onOpenWindow({ nativeEvent: { targetUrl } });
  expect(open.mock.calls).toEqual([['https://help.test/a']]);
});

test('a page that the system has ended is a failure, unless its screen starts it again', () => {
  const onError = jest.fn();
  const onEnded = jest.fn();
  const source = { uri: 'https://a.test' };
  render(
    <>
      <WebView title="Preview" source={source} onError={onError} />
      <WebView title="Chat" source={source} onError={onError} onEnded={onEnded} />
    </>,
  );
  // The first is Android's event, the second the iPhone's.
  for (const event of ['onRenderProcessGone', 'onContentProcessDidTerminate']) {
    for (const title of ['Preview', 'Chat']) screen.getByLabelText(title).props[event]();
  }
  expect([onError, onEnded].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
});

test('a phone that looked offline behind other apps is asked again in front', async () => {
  jest.useFakeTimers();
  const subscription = { remove() {} };
  const events = jest.mocked(Network.addNetworkStateListener).mockReturnValue(subscription);
  const stateChanges = jest.spyOn(AppState, 'addEventListener').mockReturnValue(subscription);
  jest.mocked(Network.getNetworkStateAsync).mockResolvedValue({ isConnected: true });
  const listener = jest.fn();
  const stop = watchConnection(listener);
  await jest.advanceTimersByTimeAsync(0);
  events.mock.lastCall?.[0]({ isConnected: false });
  stateChanges.mock.lastCall?.[1]('active');
  await jest.advanceTimersByTimeAsync(500);
  stop();
  jest.useRealTimers();
  expect(listener.mock.calls).toEqual([[true], [false], [true]]);
});
