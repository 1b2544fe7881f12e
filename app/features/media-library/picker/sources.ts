import type { AppThunk } from '@/core/hooks';
import { reportError } from '@/device/crashReports';
import { openAppSettings } from '@/device/links';
import {
  cameraTakesAll,
  pickDocuments,
  pickFromCamera,
  pickFromGallery,
  requestCameraPermission,
} from '@/device/pickers';
import type { PickedFile } from '@/device/types';
import { keepOnDevice } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { chooseOption, confirm } from '@/foundation/dialogs';
import type { IconName } from '@/foundation/icons';
import type { PostType } from '@/foundation/records';
import { filePickerMediaTypeMapping } from '@/foundation/rules/mediaChoice';
import type { FilePickerOption } from '@/foundation/tables/mediaSources';
import { AppStrings, translate, type TextKey } from '@/i18n';

export interface Wanted {
  mediaTypes: readonly PostType[];
  selectionLimit: number;
  shouldUpload: boolean;
  /** Just before the system's camera or picker opens. */
  onOpen?: () => void;
}

const filterOf = ({ mediaTypes }: Wanted) => filePickerMediaTypeMapping(mediaTypes) ?? 'images';

async function chooseCamera(wanted: Wanted) {
  const filter = filterOf(wanted);
  if (filter !== 'all' || cameraTakesAll) return filter;
  const kinds = [
    { text: translate(AppStrings.CALENDAR_PHOTO), icon: 'camera', filter: 'images' },
    { text: translate(AppStrings.CALENDAR_VIDEO), icon: 'video', filter: 'videos' },
  ] as const;
  return (await chooseOption(kinds, translate(AppStrings.MEDIA_CAMERA)))?.filter;
}

async function fromCamera(wanted: Wanted) {
  if (await requestCameraPermission()) {
    const filter = await chooseCamera(wanted);
    if (!filter) return [];
    wanted.onOpen?.();
    return pickFromCamera(filter);
  }
  const wantsSettings = await confirm(
    translate(AppStrings.MEDIA_PERMISSION_TO_ACCESS_CAMERA),
    translate(AppStrings.MEDIA_PERMISSION_TO_ACCESS_CAMERA_DESCRIPTION),
    { text: translate(AppStrings.NAVIGATION_SETTINGS) },
  );
  if (wantsSettings) await openAppSettings();
  return [];
}

function documentTypesOf({ mediaTypes, shouldUpload, selectionLimit }: Wanted) {
  // Only an upload turns a PDF into pictures, and then into one for each page.
  const forPhotos = shouldUpload && selectionLimit !== 1 ? ['image/*', 'application/pdf'] : ['image/*'];
  const types = [
    ...(mediaTypes.includes('photo') ? forPhotos : []),
    ...(mediaTypes.includes('video') ? ['video/*'] : []),
  ];
  return types.length > 0 ? types : ['image/gif'];
}

function fromFiles(wanted: Wanted) {
  wanted.onOpen?.();
  return pickDocuments(documentTypesOf(wanted), wanted.selectionLimit !== 1);
}

async function fromGallery(wanted: Wanted) {
  wanted.onOpen?.();
  const files = await pickFromGallery(filterOf(wanted), wanted.selectionLimit);
  const number = wanted.selectionLimit || files.length;
  if (files.length > number) showError(translate(AppStrings.MEDIA_ONLY_FIRST_FILES, { number }));
  return files.slice(0, number);
}

/** Each gives no files when the user cancels. */
const deviceSources = { camera: fromCamera, gallery: fromGallery, files: fromFiles };

export type DeviceSource = keyof typeof deviceSources;

/** The sources that are a sheet of the picker. */
export type PanelSource = Exclude<FilePickerOption, DeviceSource>;

export const isOnDevice = (source: FilePickerOption): source is DeviceSource => source in deviceSources;

/** A `name` belongs to a product, and is never translated. */
const entries: Record<FilePickerOption, { icon: IconName } & ({ title: TextKey } | { name: string })> = {
  camera: { title: AppStrings.MEDIA_CAMERA, icon: 'camera' },
  gallery: { title: AppStrings.MEDIA_GALLERY, icon: 'images' },
  files: { title: AppStrings.MEDIA_FILES, icon: 'folder' },
  mediaLibrary: { title: AppStrings.MEDIA_MEDIA_LIBRARY, icon: 'layoutGrid' },
  url: { title: AppStrings.MEDIA_UPLOAD_FROM_URL, icon: 'link' },
  kavoriAI: { name: 'Kavori AI', icon: 'sparkles' },
  giphy: { name: 'Giphy', icon: 'smile' },
  unsplash: { name: 'Unsplash', icon: 'image' },
};

export function sourceName(source: FilePickerOption, translateKey: (key: TextKey) => string) {
  const entry = entries[source];
  return 'name' in entry ? entry.name : translateKey(entry.title);
}

/** Settles when the list has closed. */
export async function chooseSource(actions: readonly FilePickerOption[]) {
  const options = actions.map(source => ({ source, icon: entries[source].icon, text: sourceName(source, translate) }));
  return (await chooseOption(options))?.source;
}

/** Never rejects: a camera may be missing, or a file in the cloud out of reach. */
export async function pickFrom(source: DeviceSource, wanted: Wanted) {
  try {
    return await deviceSources[source](wanted);
  } catch (error) {
    reportError(error);
    showError(translate(AppStrings.APP_REQUEST_FAILED));
    return [];
  }
}

/** Like `pickFrom`, but the post in the composer is safe if the system ends the app meanwhile. */
export const pickOnDevice =
  (source: DeviceSource, wanted: Wanted): AppThunk<Promise<PickedFile[]>> =>
  async dispatch => {
    let release = () => {};
    const onOpen = () => {
      wanted.onOpen?.();
      release = dispatch(keepOnDevice(source === 'camera'));
    };
    const files = await pickFrom(source, { ...wanted, onOpen });
    release();
    return files;
  };
