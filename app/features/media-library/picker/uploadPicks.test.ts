import { launchSignedIn } from '@/core/testing';
import * as pickers from '@/device/pickers';
import type { PickedFile } from '@/device/types';
import {
  hasUnfinishedUploads,
  newPostClear,
  newPostSetMediaStart,
  newPostSetMediaUploadError,
} from '@/features/composer-state';
import { uploadFile } from '../upload/uploadFile';
import { pickAndUpload } from './uploadPicks';

jest.mock('@/device/pickers', () => ({ pickFromGallery: jest.fn() }));
jest.mock('../upload/uploadFile', () => ({ uploadFile: jest.fn(() => () => Promise.resolve()) }));

const film: PickedFile = { uri: 'file:///film.mp4', name: 'film.mp4', type: 'video/mp4', size: 1 };

/** The user has picked, and the phone is still copying. */
async function pick() {
  const app = await launchSignedIn();
  let arrive = (_files: PickedFile[]) => {};
  jest.mocked(pickers.pickFromGallery).mockReturnValue(new Promise(resolve => (arrive = resolve)));
  const done = app.dispatch(
    pickAndUpload(
      'gallery',
      { mediaTypes: ['video'], selectionLimit: 1, shouldUpload: true },
      {
        owner: 'composer',
        onStart: upload => app.dispatch(newPostSetMediaStart(upload)),
        onResponse: () => {},
        onError: (_error, upload) => app.dispatch(newPostSetMediaUploadError(upload)),
      },
    ),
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

test('what arrives for a post that was discarded meanwhile is not uploaded', async () => {
  const { app, arrived, isPending } = await pick();
  app.dispatch(newPostClear());
  expect(isPending()).toBe(false);
  await arrived(film);
  expect(uploadFile).not.toHaveBeenCalled();
});
