import type { UnknownAction } from '@reduxjs/toolkit';
import { getUserProfile } from '@/core/actions/profile';
import { exchange, launch, launchSignedIn, switchWorkspace, type TestApp } from '@/core/testing';
import * as pickers from '@/device/pickers';
import type { PickedFile } from '@/device/types';
import {
  hasUnfinishedUploads,
  newPostClear,
  newPostCreateFromCalendar,
  newPostSetMediaStart,
  newPostSetText,
  newPostUpdateLastScheduledDate,
  postUploadCallbacks,
} from '@/features/composer-state';
import { resumeKeptPost } from '@/features/composer-state/keptPost';
import { currentBanner } from '@/foundation/banners';
import { uploadFile } from '../upload/uploadFile';
import { pickAndUpload } from './pickAndUpload';

jest.mock('@/device/pickers', () => ({
  requestCameraPermission: jest.fn(),
  pickFromCamera: jest.fn(),
  pickFromGallery: jest.fn(),
  takeInterruptedPick: jest.fn(),
}));
jest.mock('@/kit/navigation/navigationRef', () => ({
  navigationRef: { getRootState: () => ({ routes: [{ name: 'NewPostNavigation' }] }) },
}));
jest.mock('../upload/uploadFile', () => ({ uploadFile: jest.fn(() => () => Promise.resolve()) }));

const film: PickedFile = { uri: 'file:///film.mp4', name: 'film.mp4', type: 'video/mp4', size: 1 };

/** The user has picked, and the phone is still copying. */
async function pick(text = '', ...before: UnknownAction[]) {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
  for (const action of [...before, newPostSetText(text)]) app.dispatch(action);
  let arrive = (_files: PickedFile[]) => {};
  jest.mocked(pickers.pickFromGallery).mockReturnValue(new Promise(resolve => (arrive = resolve)));
  const done = app.dispatch(
    pickAndUpload('gallery', { mediaTypes: ['video'], owner: 'composer', ...postUploadCallbacks(app.dispatch) }),
  );
  const arrived = (...files: PickedFile[]) => {
    arrive(files);
    return done;
  };
  return { app, arrived, isPending: () => hasUnfinishedUploads(app.state()) };
}

beforeEach(() => jest.mocked(uploadFile).mockClear());

test('what was picked counts as an upload before the phone has handed it over', async () => {
  const { arrived, isPending } = await pick();
  expect(isPending()).toBe(true);
  await arrived(film);
  expect(isPending()).toBe(false);
  expect(uploadFile).toHaveBeenCalledWith(expect.objectContaining({ file: film }));
});

test('a cancelled pick leaves the post as it was', async () => {
  const { app, arrived, isPending } = await pick();
  const { customizations } = app.state().newPost;
  await arrived();
  expect(isPending()).toBe(false);
  expect(app.state().newPost.customizations).toBe(customizations);
});

test.each<[string, (app: TestApp) => unknown]>([
  ['was discarded', app => app.dispatch(newPostClear())],
  ['a tapped reminder has taken to another workspace', app => switchWorkspace(app, 2)],
])('what arrives for a post that %s is not uploaded, nor waited for', async (_name, leave) => {
  const { app, arrived, isPending } = await pick();
  await leave(app);
  expect(isPending()).toBe(false);
  await arrived(film);
  expect(uploadFile).not.toHaveBeenCalled();
});

test('a post that was discarded while the user was asked about the camera does not wait for its photo', async () => {
  const app = await launchSignedIn();
  let allow = (_granted: boolean) => {};
  jest.mocked(pickers.requestCameraPermission).mockReturnValue(new Promise(resolve => (allow = resolve)));
  jest.mocked(pickers.pickFromCamera).mockResolvedValue([film]);
  const callbacks = postUploadCallbacks(app.dispatch);
  const done = app.dispatch(pickAndUpload('camera', { mediaTypes: ['photo'], owner: 'composer', ...callbacks }));
  app.dispatch(newPostClear());
  allow(true);
  await done;
  expect(hasUnfinishedUploads(app.state())).toBe(false);
});

test('an open comment hears that its pick fails when a tapped reminder has led to another workspace', async () => {
  const app = await launchSignedIn();
  let arrive = (_files: PickedFile[]) => {};
  jest.mocked(pickers.pickFromGallery).mockReturnValue(new Promise(resolve => (arrive = resolve)));
  const callbacks = { onStart: jest.fn(), onResponse: jest.fn(), onError: jest.fn() };
  const done = app.dispatch(pickAndUpload('gallery', { mediaTypes: ['video'], owner: 'comment 5', ...callbacks }));
  await switchWorkspace(app, 2);
  arrive([film]);
  await done;
  expect(callbacks.onError.mock.calls).toEqual([['', callbacks.onStart.mock.lastCall[0]]]);
  expect(currentBanner.get()?.kind).toBe('error');
  expect(uploadFile).not.toHaveBeenCalled();
});

test.each(['Hello', ''])(
  'the post "%s" outlives the app that Android ends behind the picker, with the picks',
  async text => {
    const resume = async () => {
      const { dispatch, state } = await launch();
      return { screen: await dispatch(resumeKeptPost()), post: state().newPost };
    };
    jest.mocked(pickers.takeInterruptedPick).mockResolvedValue([film]);
    const document = { uri: 'content://documents/document/image%3A3', type: 'image/png' };
    const upload = { uploadId: 'a', file: document, mediaType: 'photo', progress: 9 } as const;
    await pick(
      text,
      newPostCreateFromCalendar(),
      newPostUpdateLastScheduledDate('2026-12-24T18:00:00Z'),
      newPostSetMediaStart({ ...upload, uploaded: false, failed: false }),
    );
    expect(await resume()).toMatchObject({
      screen: 'NewPostNavigation',
      post: {
        customizations: { default: { text } },
        newPostCreateFromCalendar: true,
        newPostLastScheduledDate: '2026-12-24T18:00:00Z',
        shareData: [
          { data: document.uri, mimeType: document.type },
          { data: film.uri, mimeType: film.type },
        ],
      },
    });
    expect(await resume()).toMatchObject({ screen: undefined, post: { shareData: null } });

    const { arrived } = await pick(text);
    await arrived(film);
    expect((await resume()).screen).toBeUndefined();
  },
);
