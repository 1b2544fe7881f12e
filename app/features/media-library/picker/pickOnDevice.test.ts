import { launch, pass, type TestApp } from '@/core/testing';
import { openAppSettings } from '@/device/links';
import * as pickers from '@/device/pickers';
import { currentBanner, hideBanner } from '@/foundation/banners';
import { openDialogs } from '@/foundation/dialogs';
import { filePickerActions } from '@/foundation/tables/mediaSources';
import { isOnDevice, pickOnDevice } from './pickOnDevice';
import { chooseSource } from './sources';
import type { Wanted } from './types';

jest.mock('@/device/links', () => ({ openAppSettings: jest.fn() }));
jest.mock('@/device/pickers', () => ({
  requestCameraPermission: jest.fn(),
  cameraTakesAll: false,
  pickFromCamera: jest.fn(),
  pickFromGallery: jest.fn(),
  pickDocuments: jest.fn(),
}));

let app: TestApp;
beforeAll(async () => {
  app = await launch();
});

afterEach(() => {
  jest.resetAllMocks();
  hideBanner();
});

const [CAMERA, GALLERY, FILES] = [0, 1, 2];

async function pick(entry: number, wanted: Partial<Wanted> = {}) {
  const choice = chooseSource(filePickerActions.default);
  openDialogs.get()[0]?.settle(entry);
  const source = await choice;
  return source && isOnDevice(source) && app.dispatch(pickOnDevice(source, { mediaTypes: ['photo'], ...wanted }));
}

test.each<[Partial<Wanted>, string[], boolean]>([
  [{ mediaTypes: ['photo', 'video', 'gif'] }, ['image/*', 'application/pdf', 'video/*'], true],
  [{ mediaTypes: ['video'] }, ['video/*'], true],
  [{ mediaTypes: ['gif'] }, ['image/gif'], true],
  [{ mediaTypes: ['photo', 'video'], selectionLimit: 1 }, ['image/*', 'video/*'], false],
  [{ selectionLimit: 1 }, ['image/*'], false],
])('for %j the documents are %j, several: %s', async (wanted, types, multiple) => {
  jest.mocked(pickers.pickDocuments).mockResolvedValue([]);
  await pick(FILES, wanted);
  expect(pickers.pickDocuments).toHaveBeenCalledWith(types, multiple);
});

test('without the permission the camera stays shut, and an alert leads to the settings', async () => {
  jest.mocked(pickers.requestCameraPermission).mockResolvedValue(false);
  const picked = pick(CAMERA);
  await pass();
  const [alert] = openDialogs.get();
  expect(alert).toMatchObject({ title: 'Permission to access camera is required!' });
  alert?.settle(1);
  expect(await picked).toEqual([]);
  expect(openAppSettings).toHaveBeenCalled();
  expect(pickers.pickFromCamera).not.toHaveBeenCalled();
});

test.each([
  [1, [['videos']]],
  [-1, []],
])('where the camera takes one kind at a time, the user chooses: %d', async (choice, calls) => {
  jest.mocked(pickers.requestCameraPermission).mockResolvedValue(true);
  jest.mocked(pickers.pickFromCamera).mockResolvedValue([]);
  const picked = pick(CAMERA, { mediaTypes: ['photo', 'video'] });
  await pass();
  openDialogs.get()[0]?.settle(choice);
  expect(await picked).toEqual([]);
  expect(jest.mocked(pickers.pickFromCamera).mock.calls).toEqual(calls);
});

test('a gallery that gives more than it should loses none in silence', async () => {
  const files = ['a', 'b', 'c'].map(name => ({ uri: name, name, type: 'image/png' }));
  jest.mocked(pickers.pickFromGallery).mockResolvedValue(files);
  expect(await pick(GALLERY, { selectionLimit: 2 })).toEqual(files.slice(0, 2));
  expect(currentBanner.get()?.message).toBe('Only the first 2 files will be uploaded');
  hideBanner();
  expect(await pick(GALLERY)).toEqual(files);
  expect(currentBanner.get()).toBeUndefined();
});

test.each([
  ['gallery', GALLERY],
  ['files', FILES],
])('%s: a pick that fails says so', async (_name, source) => {
  jest.mocked(pickers.pickFromGallery).mockRejectedValue(new Error('Not downloaded'));
  jest.mocked(pickers.pickDocuments).mockRejectedValue(new Error('Not downloaded'));
  expect(await pick(source)).toEqual([]);
  expect(currentBanner.get()?.kind).toBe('error');
});
