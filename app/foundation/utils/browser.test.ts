import { forgetAuthSession, openAuthSession, takeAuthSession } from '@/device/authSession';
import { device, playPlatform } from '@/device/testing';
import { openDialogs } from '../dialogs';
import { handleOpenFeedback, onOpenGalleryPress, openInAppBrowserAuth, openUrl } from './browser';

const openedUrls = () => device.opened.map(({ url }) => url);

beforeEach(() => {
  jest.useFakeTimers();
  forgetAuthSession();
});

describe('openUrl', () => {
  test.each([
    ['https://example.com/a?b=c', 'https://example.com/a?b=c'],
    [' HTTP://example.com/A ', 'http://example.com/A'],
    ['www.example.com/a', 'https://www.example.com/a'],
    ['example.com:8443', 'https://example.com:8443'],
    [
      'https://example.com/Köln_%28a%29?tags[]=🙂 b#c',
      'https://example.com/K%C3%B6ln_%28a%29?tags%5B%5D=%F0%9F%99%82%20b#c',
    ],
  ])('opens %s', async (given, opened) => {
    await openUrl(given);
    expect(device.opened).toEqual([{ by: 'system', url: opened }]);
  });

  test.each([
    'javascript:alert(1)',
    ' java\nscript:alert(1)//https://example.com',
    'kavori://login?code=1',
    'com.other.app://pay',
    'intent://example.com#Intent;end',
    'file:///etc/hosts',
    'tel:123',
    '//example.com',
    '',
  ])('refuses %j', async url => {
    await expect(openUrl(url)).rejects.toThrow('Invalid url');
    expect(device.opened).toEqual([]);
  });
});

test('the gallery opens at the picture on Android, and as the Photos app on iOS', async () => {
  await onOpenGalleryPress('');
  await onOpenGalleryPress('content://media/1');
  playPlatform('ios');
  await onOpenGalleryPress('ph://1');
  expect(openedUrls()).toEqual(['content://media/1', 'photos-redirect://']);
});

test('feedback opens in the in-app browser', async () => {
  await handleOpenFeedback({ id: 7 });
  expect(device.opened).toEqual([{ by: 'inAppBrowser', url: 'http://service.test/feedback/7' }]);
});

describe('authorization sessions', () => {
  async function opened(opening: Promise<void>) {
    await jest.advanceTimersByTimeAsync(300);
    await opening;
  }

  test('a new one closes the last, and opens 300 ms later', async () => {
    await opened(openInAppBrowserAuth('https://a.test'));
    const second = openInAppBrowserAuth('https://b.test', true, 4);
    await jest.advanceTimersByTimeAsync(299);
    expect(device.browserOpen).toBe(false);
    await opened(second);
    expect(device.opened).toEqual([
      { by: 'authPage', url: 'https://a.test', returnAddress: 'kavori://connect' },
      { by: 'authPage', url: 'https://b.test', returnAddress: 'kavori://reconnect' },
    ]);
    expect(takeAuthSession({ kind: 'connect' })).toBeUndefined();
  });

  test('of two quick presses only the later one opens a page', async () => {
    void openInAppBrowserAuth('https://a.test');
    await opened(openInAppBrowserAuth('https://b.test'));
    expect(openedUrls()).toEqual(['https://b.test']);
  });

  test('without an address the user is told, and nothing opens', async () => {
    await openInAppBrowserAuth('');
    expect(openDialogs.get()).toMatchObject([{ kind: 'alert', title: 'Invalid url' }]);
    expect(device.opened).toEqual([]);
  });

  test('only the awaited answer is taken, and only once', async () => {
    expect(takeAuthSession({ kind: 'login' })).toBeUndefined();
    await opened(openInAppBrowserAuth('https://a.test', true, 42, 7));
    expect(takeAuthSession({ kind: 'connect' })).toBeUndefined();
    expect(takeAuthSession({ kind: 'reconnect', accountId: '43' })).toBeUndefined();
    expect(takeAuthSession({ kind: 'reconnect', accountId: undefined })).toBeUndefined();
    expect(takeAuthSession({ kind: 'reconnect', accountId: '42' })).toMatchObject({ workspaceId: 7 });
    expect(takeAuthSession({ kind: 'reconnect', accountId: '42' })).toBeUndefined();
  });

  test.each([
    ['login', 9, true],
    ['login', 11, false],
    ['connect', 60, true],
  ] as const)('a %s answer after %d minutes: %s', async (kind, minutes, taken) => {
    await openAuthSession({ kind }, 'https://a.test', 'kavori://any');
    jest.advanceTimersByTime(minutes * 60_000);
    expect(Boolean(takeAuthSession({ kind }))).toBe(taken);
  });
});
