import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { copyToCache, deleteFile, getFileSize, sliceFile } from './files';
import { PasteArea } from './pasteArea';
import { transfer } from './transfer';

const mockDisk = {
  reads: [] as number[][],
  openHandles: 0,
  entries: new Set<string>(),
  sizes: new Map<string, number>(),
};

jest.mock('expo-crypto', () => ({ randomUUID: () => 'unique' }));
// Whatever would read a whole file is missing here.
jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    exists = true;
    constructor(...path: (string | Entry)[]) {
      this.uri = path.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get parentDirectory() {
      return new Entry(this.uri.slice(0, this.uri.lastIndexOf('/')));
    }
    get name() {
      return this.uri.slice(this.uri.lastIndexOf('/') + 1);
    }
    create = () => mockDisk.entries.add(this.uri);
    write = this.create;
    // As Android's side does with a stream, whose length it takes for 0.
    copy = async (target: Entry) => target.create();
    get size() {
      return mockDisk.sizes.get(decodeURIComponent(this.uri)) ?? 0;
    }
    delete = () => mockDisk.entries.forEach(uri => uri.startsWith(this.uri) && mockDisk.entries.delete(uri));
    open() {
      mockDisk.openHandles++;
      return {
        offset: 0,
        readBytes(length: number) {
          mockDisk.reads.push([this.offset, length]);
          return new Uint8Array(length);
        },
        close: () => mockDisk.openHandles--,
      };
    }
  }
  return { File: Entry, Directory: Entry, FileMode: {}, Paths: { cache: 'file:///cache' } };
});
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: { fs: { cp: async (_from: string, path: string) => mockDisk.sizes.set(path, 5) } },
}));
jest.mock('expo-paste-input', () => ({ TextInputWrapper: 'TextInputWrapper' }));

test('a slice reads only its range of a large file, and leaves nothing behind', async () => {
  const slice = await sliceFile('file:///film.mp4', 2 ** 30, 2 ** 30 + 500);
  expect(mockDisk).toMatchObject({ reads: [[2 ** 30, 500]], openHandles: 0 });
  expect(mockDisk.entries).toContain((slice.body as { uri: string }).uri);
  slice.close();
  expect(mockDisk.entries.size).toBe(0);
});

test('what another app streams out of a cloud arrives whole', async () => {
  expect(await getFileSize(await copyToCache('content://cloud/1', 'my film.mp4'))).toBe(5);
});

test('a pasted picture is not kept a second time', async () => {
  const pasted = 'file:///cache/1_0.jpg';
  mockDisk.entries = new Set([pasted]);
  const onPasteImages = jest.fn();
  render(
    <PasteArea onPasteImages={onPasteImages} onFailure={() => {}}>
      <Text>field</Text>
    </PasteArea>,
  );
  fireEvent(screen.getByText('field'), 'paste', { type: 'images', uris: [pasted] });
  await waitFor(() => expect(onPasteImages).toHaveBeenCalled());
  const [[{ uri }]] = onPasteImages.mock.lastCall;
  expect([mockDisk.entries.has(uri), mockDisk.entries.has(pasted)]).toEqual([true, false]);
});

test('deleting a file leaves alone a folder that is not its own', async () => {
  mockDisk.entries = new Set(['file:///cache/picked/a.png', 'file:///cache/picked/b.png']);
  await deleteFile('file:///cache/picked/a.png');
  expect([...mockDisk.entries]).toEqual(['file:///cache/picked/b.png']);
});

test('a slow transfer goes on, and one that has fallen silent ends without an answer', async () => {
  jest.useFakeTimers();
  const request = {
    upload: { onprogress(_event: { loaded: number }) {} },
    onabort() {},
    open() {},
    send() {},
    abort: jest.fn((): void => request.onabort()),
  };
  Object.assign(globalThis, { XMLHttpRequest: jest.fn(() => request) });

  const answer = transfer({ method: 'PATCH', url: 'https://service.test/upload/1', headers: {} });
  for (const loaded of [1, 2, 3]) {
    jest.advanceTimersByTime(100_000);
    request.upload.onprogress({ loaded });
  }
  expect(request.abort).not.toHaveBeenCalled();
  jest.advanceTimersByTime(120_000);
  expect(await answer).toBeUndefined();
});
