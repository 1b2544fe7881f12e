import { getUserProfile } from '@/core/actions/profile';
import { endSession, logOut } from '@/core/actions/session';
import { isUncertain, succeeded } from '@/core/request';
import { exchange, launchSignedIn, pass, signInTo, type PlayedCall, type TestApp } from '@/core/testing';
import { setAsyncStorageData } from '@/core/storage';
import { asyncStorageKeys } from '@/foundation/tables/storageKeys';
import { newPostSelectAccount, newPostSelectAccounts, newPostSetCustomizing } from './actions/accounts';
import { newPostUseMedia } from './actions/media';
import { newPostSetAutoDelete, newPostSetLocations } from './actions/options';
import { newPostClear, newPostSetShareItem } from './actions/post';
import { newPostSetText } from './actions/text';
import { newPostSetMediaStart } from './actions/uploads';
import { resumeKeptPost } from './keptPost';
import { generatePostParams } from './postParams';
import { submitPost } from './submission';
import { facebook, savedPost, upload, x } from './testing';

jest.mock('@/kit/navigation/navigationRef', () => ({
  navigationRef: { getRootState: () => ({ routes: [{ name: 'NewPostNavigation' }] }) },
}));

function publish({ dispatch, state }: TestApp) {
  const posts = [generatePostParams(state().newPost)];
  return dispatch(submitPost({ state: 'scheduled', url: 'publish', posts }));
}

/** Gives the call that publishes the post. */
async function beginPublishing(app: TestApp) {
  void publish(app);
  await (await app.service.next()).answer({ posts: [] });
  return app.service.next();
}

async function endSessionOver(app: TestApp, call: PlayedCall) {
  await call.answer({}, { status: 401 });
  await (await app.service.next()).answer({}, { status: 401 });
  expect(app.state().auth.isSignedIn).toBe(false);
}

async function composing() {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  // Most often, the open post isn't the first one of its session.
  app.dispatch(newPostClear());
  app.dispatch(newPostSetText('Hello'));
  return app;
}

async function resume(app: TestApp) {
  await signInTo(app);
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  expect(await app.dispatch(resumeKeptPost())).toBe('NewPostNavigation');
  expect(app.state().newPost.customizations.default.text).toBe('Hello');
}

test('a post that is refused because the session has ended comes back', async () => {
  const app = await composing();
  await endSessionOver(app, await beginPublishing(app));
  await resume(app);
});

test.each<[string, (app: TestApp, call: PlayedCall) => Promise<void>]>([
  [
    'has become a job',
    async (app, call) => {
      await call.answer({ job_id: 1 });
      await endSessionOver(app, await app.service.next());
    },
  ],
  [
    'is still under way',
    async (app, call) => {
      void app.dispatch(getUserProfile());
      await endSessionOver(app, await app.service.next());
      await call.answer({ payload: [] });
    },
  ],
])('a post that %s when the session ends comes back, and is not published twice', async (_case, end) => {
  const app = await composing();
  await end(app, await beginPublishing(app));
  await pass(3000);
  await resume(app);

  const { result } = await exchange(app, publish(app), { posts: [{ id: 4, text: 'Hello', user: { id: 7 } }] });
  expect(succeeded(result)).toBe(true);
  expect(await app.service.untaken()).toEqual([]);
});

test('a post that says the same as one of the last session is not taken for that one', async () => {
  const app = await composing();
  const call = await beginPublishing(app);
  app.dispatch(logOut());
  // As the composer does when it closes.
  app.dispatch(newPostClear());
  await call.answer({ payload: [] });

  await signInTo(app);
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  app.dispatch(newPostSetText('Hello'));
  const { result } = await exchange(app, publish(app), { posts: [{ id: 4, text: 'Hello', user: { id: 7 } }] });
  expect(isUncertain(result)).toBe(true);
});

test('a post keeps its finished files, also those that the service has given no id', async () => {
  const app = await composing();
  const file = { type: 'photo', path: 'https://cdn.test/1.png' } as const;
  app.dispatch(newPostUseMedia([file]));
  app.dispatch(endSession());
  await resume(app);
  expect(app.state().newPost.customizations.default.media).toEqual([file]);
});

test('a post keeps the options of its accounts', async () => {
  const app = await composing();
  const options = {
    autoDelete: { 3: { delay: { duration: 2, unit: 'Hour' }, hide: true } },
    locations: { 3: { name: 'Berlin' } },
  };
  app.dispatch(newPostSetAutoDelete(options.autoDelete));
  app.dispatch(newPostSetLocations(options.locations, {}));
  app.dispatch(endSession());
  await resume(app);
  expect(app.state().newPost).toMatchObject(options);
});

test('a post keeps what was written for a network that has left it', async () => {
  const app = await composing();
  app.dispatch(newPostSelectAccounts([facebook, x]));
  app.dispatch(newPostSetCustomizing(true));
  app.dispatch(newPostSetText('For friends'));
  app.dispatch(newPostSetMediaStart(upload('1', 'facebook'), null));
  app.dispatch(newPostSetText('Hello', 'twitter'));
  app.dispatch(newPostSelectAccount(facebook));
  app.dispatch(endSession());
  await resume(app);
  app.dispatch(newPostSelectAccount(facebook));
  const { customizing, customizations } = app.state().newPost;
  expect([customizing, customizations.facebook]).toMatchObject([true, { text: 'For friends', type: 'status' }]);
});

test('a post that an earlier release has stored opens, too', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  const customizations = { default: { type: 'status', text: 'Hello' }, facebook: { type: 'status', text: 'Hello' } };
  const post = { customizations, selectedAccounts: [facebook], customizing: false, reusedPost: savedPost() };
  const { workspaceId } = app.state().auth;
  await setAsyncStorageData(asyncStorageKeys.openPost, { userId: 7, workspaceId, screen: 'NewPostNavigation', post });
  expect(await app.dispatch(resumeKeptPost())).toBe('NewPostNavigation');
  app.dispatch(newPostSelectAccount(x));
  expect(app.state().newPost.customizations.twitter).toMatchObject({ text: 'Hello' });
});

test('a share waits out a session that the service has ended, and no sign-out of the user', async () => {
  const { dispatch, state } = await launchSignedIn();
  const shareItem = { target: 'composer', entries: [{ data: 'A quote', mimeType: 'text/plain' }] } as const;
  dispatch(newPostSetShareItem({ ...shareItem, entries: [...shareItem.entries] }));
  dispatch(endSession());
  expect(state().newPost.shareItem).toEqual(shareItem);
  dispatch(logOut());
  expect(state().newPost.shareItem).toBeUndefined();
});
