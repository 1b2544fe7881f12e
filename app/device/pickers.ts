import { getDocumentAsync } from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';
import { rememberFile } from './browserFiles';
import { deleteEarlierFiles, filesToKeep, takenSince } from './earlierFiles';
import { mimeTypeOf } from './mimeTypes';
import { isBrowser, isIOS } from './platform';
import type { OpenPicker, PickedFile } from './types';

// Each picker gives an empty list when the user cancels. A file's `type` is empty when nobody knows it.

export type MediaFilter = 'images' | 'videos' | 'all';

const optionsFor = (filter: MediaFilter): ImagePicker.ImagePickerOptions => ({
  mediaTypes: filter === 'all' ? ['images', 'videos'] : [filter],
  quality: 1,
});

/** Only in the browser does a picked asset come with a `file`. */
function remembered<Asset extends { uri: string; file?: File }>(assets: Asset[] | null) {
  for (const { uri, file } of assets ?? []) if (file) rememberFile(uri, file);
  return assets ?? [];
}

const filesOf = ({ assets }: ImagePicker.ImagePickerResult): PickedFile[] =>
  remembered(assets).map(({ uri, fileName, fileSize, mimeType }) => ({
    uri,
    name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    // Where an iPhone has converted a picture, the picker still names the original's type. Android's converts nothing,
    // but ends a HEIC picture's address in ".jpeg" and every video's in ".mp4".
    type: (isIOS ? (mimeTypeOf(uri) ?? mimeType) : mimeType || mimeTypeOf(uri)) ?? '',
    size: fileSize,
  }));

export const requestCameraPermission = async () => (await ImagePicker.requestCameraPermissionsAsync()).granted;

/** Android opens its camera either for photos or for videos: asked for 'all', it takes only photos. */
export const cameraTakesAll = isIOS || isBrowser;

export async function pickFromCamera(filter: MediaFilter) {
  deleteEarlierFiles();
  return filesOf(await ImagePicker.launchCameraAsync(optionsFor(filter)));
}

const fileTypes = { images: ['image/*'], videos: ['video/*'], all: ['image/*', 'video/*'] };

/** 0 means no limit. The browser's dialog and older Android versions ignore the limit, and may return more files. */
export async function pickFromGallery(filter: MediaFilter, selectionLimit: number) {
  // A browser may know no type for a HEIC photo. The image picker refuses that, with all that was picked beside it.
  if (isBrowser) return pickDocuments(fileTypes[filter], selectionLimit !== 1);
  deleteEarlierFiles();
  const result = await ImagePicker.launchImageLibraryAsync({
    ...optionsFor(filter),
    allowsMultipleSelection: selectionLimit !== 1,
    selectionLimit,
    orderedSelection: true,
    // Otherwise an iPhone hands over its HEIC originals, and fails on a video that lies only in iCloud.
    preferredAssetRepresentationMode: ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    shouldDownloadFromNetwork: true,
  });
  return filesOf(result);
}

/** `mimeTypes` such as "image/*". On Android another app only lends the files, under "content://" addresses. */
export async function pickDocuments(mimeTypes: string[], multiple: boolean): Promise<PickedFile[]> {
  deleteEarlierFiles();
  const { assets } = await getDocumentAsync({
    type: mimeTypes,
    multiple,
    // On Android, the copy is made on the main thread: the app would stand still while a file is fetched from a cloud.
    copyToCacheDirectory: isIOS,
    base64: false,
  });
  return remembered(assets).map(({ uri, name, size, mimeType }) => ({
    uri,
    name,
    type: mimeType || (mimeTypeOf(name) ?? ''),
    size,
  }));
}

/**
 * The files from a picker that was open when Android ended the app. The library knows them only if the app's process
 * has lived on. But what the camera has taken is always in its file.
 */
export async function takeInterruptedPick({ isCamera, openedAt }: OpenPicker): Promise<PickedFile[]> {
  const result = await ImagePicker.getPendingResultAsync();
  const files = result && 'assets' in result ? filesOf(result) : isCamera ? takenSince(openedAt) : [];
  for (const { uri } of files) filesToKeep.add(uri);
  return files;
}
