import { getUserProfile } from '@/core/actions/profile';
import { endSession, logOut } from '@/core/actions/session';
import { exchange, launchSignedIn, pass, signInTo } from '@/core/testing';
import { currentBanner } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';
import { newPostSetShareItem } from './actions/post';
import { newPostSetText } from './actions/text';
import { resumeKeptPost } from './keptPost';
import { generatePostParams } from './postParams';
import { submitPost } from './submission';

jest.mock('@/kit/navigation/navigationRef', () => ({
  navigationRef: { getRootState: () => ({ routes: [{ name: 'NewPostNavigation' }] }) },
}));

test.each([
  ['is refused because the session has ended', [], AppStrings.APP_SESSION_ENDED],
  ['has become a job when the session ends', [{ job_id: 1 }, { status: 'working' }], AppStrings.APP_MAY_HAVE_GONE_OUT],
])('a post that %s comes back with the fitting message', async (_case, answers, message) => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  app.dispatch(newPostSetText('Hello'));
  const { newPost } = app.state();
  void app.dispatch(submitPost({ state: 'scheduled', url: 'publish', posts: [generatePostParams(newPost)] }));
  await (await app.service.next()).answer({ posts: [] });
  let call = await app.service.next();
  for (const answer of answers) {
    await call.answer(answer);
    await pass(3000);
    call = await app.service.next();
  }
  await call.answer({}, { status: 401 });
  await (await app.service.next()).answer({}, { status: 401 });
  expect(app.state().auth.isSignedIn).toBe(false);

  await signInTo(app);
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  expect(app.dispatch(resumeKeptPost())).toBe('NewPostNavigation');
  expect(app.state().newPost.customizations.default.text).toBe('Hello');
  expect(currentBanner.get()?.message).toBe(translate(message));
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
