import { getPendingResultAsync } from 'expo-image-picker';
import { filesToKeep } from './earlierFiles';
import { takeInterruptedPick } from './pickers';

jest.mock('expo-image-picker', () => ({ getPendingResultAsync: jest.fn() }));
jest.mock('expo-file-system', () => {
  class File {}
  const file = (name: string, modificationTime: number, size: number) =>
    Object.assign(new File(), { uri: `file:///cache/ImagePicker/${name}`, name, modificationTime, size });
  class Directory {
    exists = true;
    list = () => [
      file('copy.jpg', 30, 5),
      file('earlier.jpg', 5, 9),
      file('taken.jpg', 20, 9),
      file('empty.jpg', 15, 0),
    ];
  }
  return { Directory, File, Paths: { cache: {} } };
});

const picked = { uri: 'file:///cache/ImagePicker/picked.mp4', fileName: 'picked.mp4', width: 1, height: 1 };

test.each([
  ["the library's result comes first", true, { canceled: false, assets: [picked] }, ['picked.mp4']],
  ["without one there is the camera's own file", true, null, ['taken.jpg']],
  ['which no picker has', false, null, []],
] as const)('%s', async (_case, isCamera, result, names) => {
  jest.mocked(getPendingResultAsync).mockResolvedValue(result as never);
  const files = await takeInterruptedPick({ isCamera, openedAt: 10 });
  expect(files.map(({ name }) => name)).toEqual(names);
  expect(files.every(({ uri }) => filesToKeep.has(uri))).toBe(true);
});
