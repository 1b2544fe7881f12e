// Opens every route and every section of the gallery on React Native's own sources, against the local service.
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { request } from 'node:http';
import { text } from 'node:stream/consumers';
import { format } from 'node:util';
import { AccessibilityInfo } from 'react-native';
import { logOut, signIn } from '@/core/actions/session';
import { setChosenAccount } from '@/core/actions/socialAccountSettings';
import { pickFromGallery } from '@/device/pickers';
import '@/device/testing/wholeApp';
import type { PickedFile } from '@/device/types';
import {
  newPostClear,
  newPostSelectAccount,
  newPostSetCustomizing,
  newPostSetText,
  newPostUseMedia,
} from '@/features/composer-state';
import { notificationSettingsSections } from '@/features/settings/notifications/notificationSettings';
import { baseUrl } from '@/foundation/config';
import { defaultPostsFilters } from '@/foundation/tables/postFilters';
import { AppStrings, translate } from '@/i18n';
import { navigationRef, type RouteName } from '@/kit';
import { sections } from '@/kit/gallery/sections';
import { stack } from '@/kit/overlays/stack';
import { parentOf } from '@/shell/innerRoutes';
import { App } from '@/shell/root/App';
import { store } from '@/shell/root/store';
import { routeTable } from '@/shell/routeTable';
import type { AppRoutes } from '@/shell/types';
import { startService, type Service } from '.';
import { cast, password, type Who } from './seed/users';
import { seededWorkspace } from './seed/workspaces';
import { showPost } from './state/show';
import { analyticsParams } from './testing/analyticsParams';
import { exploreParams } from './testing/exploreParams';
import { phoneFaults } from './testing/phoneFaults';

const mockGallery = { section: null as string | null };
jest.mock('@/kit/gallery/entry', () => ({
  LazyGallery: jest.requireActual<{ LazyGallery: unknown }>('@/kit/gallery/entry').LazyGallery,
  get requestedSection() {
    return mockGallery.section;
  },
}));
jest.mock('@/device/pickers', () => ({ pickFromGallery: jest.fn() }));
jest.mock('@/device/deviceInfo', () => jest.requireActual('@/device/testing/deviceInfo'));
require('@shopify/flash-list/jestSetup');

/** A route whose screen needs parameters gets its line here. */
function sampleParams(): Partial<AppRoutes> {
  const [account] = store.getState().accounts.accounts;
  const video = { id: 1, type: 'video', path: `${baseUrl}/clips/fjord.mp4`, caption: 'A fjord' } as const;
  const photo = { id: 2, type: 'photo', path: `${service.url}/uploads/ai/1.jpg` } as const;
  const { posts } = seededWorkspace(service.db, 'main');
  const published = posts.find(({ state, account_id }) => state === 'published' && account_id === account?.id);
  const postId = posts.find(({ state }) => state === 'scheduled_pending')!.id;
  return {
    ...analyticsParams(),
    ...exploreParams(service.db),
    AccountProfileScreen: account && { account },
    AccountReauthorization: { accountId: String(account?.id), code: 'code' },
    AddMemberNavigation: { screen: 'AddMemberScreen' },
    AddNewAccountScreen: { type: 'facebook', code: 'code' },
    AIOptionsScreen: { type: 'post_generator', title: AppStrings.TOOLS_POST_GENERATOR },
    AppUpdate: { isOptionalUpdate: true },
    CommentOverviewScreen: published && {
      comment: {
        id: 1,
        account: { id: 2, name: 'Ada', picture: '', provider: 'facebook' },
        text: 'Hi',
        created_at: '',
      },
      post: { ...showPost(published), account },
      isOwnPost: true,
      updateList: () => {},
    },
    DownloadedMediaScreen: {
      media: [
        {
          node: { image: { uri: 'content://media/1', filename: 'a.mp4', fileSize: 1 }, timestamp: 0, type: 'video' },
          originalMedia: video,
        },
      ],
    },
    DraftDetailsScreen: { post: showPost(posts.findLast(({ state }) => state === 'draft_public')!) },
    EmailConfirmationScreen: { email: cast.unconfirmed.email },
    MediaCollectionScreen: { media: [photo, video, photo], initialMediaIndex: 1 },
    MediaLibraryDetailsScreen: { media: video },
    FilterScreen: { filter: defaultPostsFilters, onFilterSelected: () => {} },
    MustEnableTwoFAScreen: { mustEnable: true, showsBackupCodes: true },
    NotificationSettingsScreen: { type: 'push', sections: notificationSettingsSections, title: 'Push' },
    ParagraphResultsScreen: { text: ['A text'] },
    PhotoEditorScreen: { media: photo, index: 0 },
    PostDetailsModalScreen: { postId },
    PostDetailsScreen: { postId },
    ReminderPostScreen: { postId },
    RecurringScreen: { onScheduleRecurring: () => {} },
    RecyclingScreen: { onScheduleRecycling: () => {} },
    TaggingScreen: { media: { ...photo, user_tags: [{ username: 'jane', x: 0.5, y: 0.5 }] }, provider: 'instagram' },
    TwoFAScreen: { email: cast.twoFactor.email, password, deviceId: 'phone' },
  };
}

/** Only against a hang: a walk compiles and opens some ninety screens, on a machine that may be busy. */
const WALK_LIMIT = 900_000;

let service: Service;
let callsUnderWay = 0;
let place = '';
/** Each fault, with the place where it first showed. */
const faults = new Map<string, string>();
const note = (fault: string) => faults.has(fault) || faults.set(fault, place);

/** Expo's `fetch` has no native side here. */
const fetchFromService = (address: string, { method, headers, body }: RequestInit) => {
  callsUnderWay++;
  return new Promise((resolve, reject) => {
    request(address.replace(baseUrl, service.url), { method, headers: headers as Record<string, string> }, answer => {
      const head = { status: answer.statusCode, headers: new Map(Object.entries(answer.headers)) };
      text(answer).then(content => resolve({ ...head, text: async () => content }), reject);
    })
      .on('error', reject)
      .end(body);
  }).finally(() => callsUnderWay--);
};

/** Lets the app finish what it has begun, and notes what is wrong with the result. */
async function look() {
  for (let quietTurns = 0; quietTurns < 3; quietTurns = callsUnderWay > 0 ? 0 : quietTurns + 1) {
    await act(() => jest.advanceTimersByTimeAsync(callsUnderWay > 0 ? 0 : 200));
  }
  const hasFailed = screen.queryByText(translate(AppStrings.APP_SCREEN_FAILED), { includeHiddenElements: true });
  for (const fault of [...phoneFaults(screen.toJSON()), ...(hasFailed ? [`${place} shows its failure`] : [])])
    note(fault);
}

async function press(control: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(control, { currentTarget: undefined });
  await look();
}

async function launch(who: Who | undefined) {
  place = 'launch';
  if (who) await store.dispatch(signIn({ email: cast[who].email, password, deviceId: 'phone', userAgent: 'agent' }));
  render(<App />);
  await look();
}

beforeAll(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  service = await startService();
  globalThis.fetch = fetchFromService as typeof fetch;
  jest.spyOn(console, 'error').mockImplementation((...parts) => note(format(...parts).slice(0, 600)));
});
afterEach(() => {
  store.dispatch(logOut());
  mockGallery.section = null;
  faults.clear();
});
afterAll(() => service.close());

const holders: Partial<Record<RouteName, RouteName>> = parentOf;
const liesIn = (name: RouteName | undefined, holder: RouteName): boolean =>
  name !== undefined && (name === holder || liesIn(holders[name], holder));

function visitorOf(name: RouteName) {
  if (liesIn(name, 'AuthNavigation')) return undefined;
  return liesIn(name, 'OnboardingNavigation') ? 'newcomer' : 'demo';
}

test.each([undefined, 'newcomer', 'demo'] as const)(
  'every route opens on a phone for its user: %s',
  async who => {
    await launch(who);
    const start = navigationRef.getRootState();
    const params = sampleParams();

    for (const name of Object.keys({ ...routeTable, ...parentOf }) as RouteName[]) {
      if (visitorOf(name) !== who) continue;
      place = name;
      await act(async () => {
        store.dispatch(setChosenAccount(store.getState().accounts.accounts[0] ?? null));
        navigationRef.dispatch(CommonActions.navigate(name, params[name]));
      });
      await look();
      const isOpen = JSON.stringify(navigationRef.getRootState()).includes(`"name":"${name}"`);
      if (!isOpen) note(`${name} has not opened`);
      await act(async () => navigationRef.resetRoot(start));
      await look();
    }

    expect([...faults]).toEqual([]);
  },
  WALK_LIMIT,
);

test(
  "the composer shows each network's kinds on a phone, with its chips and the tagging screen",
  async () => {
    await launch('demo');
    await act(async () => navigationRef.navigate('NewPostNavigation'));
    await look();
    const media = { id: 2, type: 'photo', path: `${service.url}/uploads/ai/1.jpg` } as const;
    const chips = ['Background', 'Tag brand', 'Poll', 'Community'];

    for (const provider of ['facebook', 'twitter', 'linkedin', 'google', 'tiktok', 'instagram'] as const) {
      place = provider;
      const account = store.getState().accounts.accounts.find(entry => entry.provider === provider)!;
      await act(async () => [newPostClear(), newPostSelectAccount(account)].forEach(store.dispatch));
      for (const chip of chips.flatMap(name => screen.queryAllByRole('button', { name }))) {
        await press(chip);
        await press(screen.getByRole('button', { name: 'Cancel' }));
      }
      await act(async () => store.dispatch(newPostUseMedia([media])));
      await look();
      for (const tab of screen.queryAllByRole('tab')) await press(tab);
    }

    place = 'tagging';
    await act(async () => navigationRef.navigate('TaggingScreen', { media, provider: 'instagram' }));
    await look();
    await press(screen.getByRole('button', { name: /^Tap the photo/ }));
    expect(screen.getByLabelText('Instagram username')).toBeTruthy();
    expect([...faults]).toEqual([]);
  },
  WALK_LIMIT,
);

test('a video that the phone is still copying stands in the post, and "Next" waits for it', async () => {
  let arrive = (_files: PickedFile[]) => {};
  jest.mocked(pickFromGallery).mockReturnValue(new Promise(resolve => (arrive = resolve)));
  await launch('demo');
  await act(async () => navigationRef.navigate('NewPostNavigation'));
  await look();
  const choose = (name: string) => press(screen.getAllByRole('button', { name }).at(-1)!);

  await choose('Media');
  await choose('Gallery');
  expect(screen.getByLabelText('Media 1')).toHaveTextContent('Processing');
  await choose('Next');
  expect(screen.getByText('Please wait for your media to finish processing')).toBeTruthy();

  await act(async () => arrive([]));
  await look();
  expect(screen.queryByLabelText('Media 1')).toBeNull();
  expect([...faults]).toEqual([]);
});

test('a phone says why an account was refused, once that can be heard', async () => {
  await launch('demo');
  await act(async () => navigationRef.navigate('NewPostNavigation'));
  const account = store.getState().accounts.accounts.find(({ provider }) => provider === 'bluesky')!;
  await act(async () => [newPostSelectAccount(account), newPostSetText('a'.repeat(301))].forEach(store.dispatch));
  await look();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');

  for (const name of ['Next', 'Publish']) await press(screen.getAllByRole('button', { name }).at(-1)!);
  await act(() => jest.advanceTimersByTimeAsync(4000));
  await look();
  expect(announce.mock.lastCall).toEqual([`${account.name}: The text is longer than 300 characters.`]);
});

test('the posts tab shows its week and its list on a phone, and the sheets of an hour', async () => {
  await launch('demo');
  await act(async () => navigationRef.navigate('PostsTab'));
  await look();
  const choose = async (role: 'button' | 'radio', name: string | RegExp) => {
    place = String(name);
    await press(screen.getAllByRole(role, { name })[0]!);
  };
  const cards = () => screen.queryAllByTestId(/^post \d+$/);

  await choose('button', 'Calendar view');
  await choose('radio', 'List View');
  expect(cards()).not.toHaveLength(0);

  await choose('button', 'Calendar view');
  await choose('radio', 'Weekly');
  await look();
  expect(cards()).toHaveLength(0);
  await choose('button', /:00.*, \d+ posts?$/);
  await choose('button', /^View Post/);
  expect(cards()).not.toHaveLength(0);
  expect([...faults]).toEqual([]);
}, 240_000);

test(
  "the composer's options open on a phone, for accounts that can use them",
  async () => {
    await launch('demo');
    await act(async () => navigationRef.navigate('NewPostNavigation'));
    await look();
    const { accounts } = store.getState().accounts;
    await act(async () => {
      for (const network of ['facebook', 'mastodon']) {
        store.dispatch(newPostSelectAccount(accounts.find(({ provider }) => provider === network)!));
      }
      store.dispatch(newPostUseMedia([{ id: 2, type: 'photo', path: `${service.url}/uploads/ai/1.jpg` }]));
      store.dispatch(newPostSetCustomizing(true));
    });
    await look();
    const named = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
    // The toolbar has no options before it knows its width.
    fireEvent(screen.getByTestId('options'), 'layout', { nativeEvent: { layout: { width: 1000 } } });

    for (const option of [
      'Location',
      'Media Options',
      'Signatures',
      'Auto delete',
      'Delay between accounts',
      'Auto share',
    ]) {
      place = option;
      await press(named(option));
      await press(named('Cancel'));
    }
    place = 'comments';
    await press(named('Follow-Up Comments'));
    await press(named('+ Add follow-up comment'));
    expect(named('Add media')).toBeTruthy();
    await act(async () => stack.get().forEach(({ onBack }) => onBack?.()));
    await look();
    await press(named('Cancel'));

    const params = { createPost: () => {}, onScheduleRecycling: () => {} };
    for (const name of ['AutoScheduleScreen', 'RecyclingScreen'] as const) {
      place = name;
      await act(async () => navigationRef.navigate(name, params));
      await look();
      expect(screen.getAllByRole('switch')).toHaveLength(3);
      await act(async () => navigationRef.goBack());
      await look();
    }
    expect([...faults]).toEqual([]);
  },
  WALK_LIMIT,
);

test.each(Object.keys(sections))('the gallery’s section %s opens on a phone, and so do its overlays', async section => {
  mockGallery.section = section;
  await launch(undefined);
  expect(navigationRef.getCurrentRoute()?.name).toBe(section);

  // The first three are the gallery's own.
  for (const button of screen.queryAllByRole('button').slice(3)) {
    fireEvent.press(button, { currentTarget: undefined });
    await look();
    await act(async () => stack.get().forEach(({ onBack }) => onBack?.()));
  }

  expect([...faults]).toEqual([]);
});
