import { launchCameraAsync } from 'expo-image-picker';
import { filesToKeep } from './earlierFiles';
import { pickFromCamera } from './pickers';

const cache = 'file:///cache';
const mockFiles = new Set<string>();

jest.mock('expo-file-system', () => {
  class Directory {
    uri: string;
    constructor(...parts: (string | { uri: string })[]) {
      this.uri = parts.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get parentDirectory() {
      return new Directory(this.uri.replace(/\/[^/]*$/, ''));
    }
    list() {
      const inside = [...mockFiles].filter(uri => uri.startsWith(`${this.uri}/`));
      if (inside.length === 0) throw new Error('There is no such folder.');
      const names = new Set(inside.map(uri => uri.slice(this.uri.length + 1).replace(/\/.*/, '')));
      return [...names].map(name => ({
        name,
        info: () => ({ modificationTime: name.startsWith('recent') ? Date.now() : 0 }),
        delete: () => inside.filter(uri => uri.startsWith(`${this.uri}/${name}`)).forEach(uri => mockFiles.delete(uri)),
      }));
    }
  }
  return { Directory, Paths: { cache: { uri: 'file:///cache' } } };
});
jest.mock('expo-image-picker', () => ({ launchCameraAsync: jest.fn() }));

test('what earlier launches left goes before the first pick, but for what a post may still need', async () => {
  const [shared, kept, recent, old, unrelated] = [
    'files/l8x/1/a.jpg',
    'ImagePicker/kept.jpg',
    'ImagePicker/recent.jpg',
    'ImagePicker/old.jpg',
    'b/c.jpg',
  ];
  for (const name of [shared, kept, recent, old, unrelated]) mockFiles.add(`${cache}/${name}`);
  // An iPhone has moved the app since.
  filesToKeep.add('file:///before/ImagePicker/kept.jpg');

  const picked = `${cache}/ImagePicker/new.jpg`;
  jest.mocked(launchCameraAsync).mockImplementation(async () => {
    mockFiles.add(picked);
    return { canceled: false, assets: [{ uri: picked, width: 1, height: 1 }] };
  });
  await pickFromCamera('images');
  await pickFromCamera('images');
  expect([...mockFiles]).toEqual([kept, recent, unrelated].map(name => `${cache}/${name}`).concat(picked));
});
