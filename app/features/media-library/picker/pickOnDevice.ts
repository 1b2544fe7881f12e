import type { AppThunk } from '@/core/hooks';
import { reportError } from '@/device/crashReports';
import { openAppSettings } from '@/device/links';
import {
  cameraTakesAll,
  pickDocuments,
  pickFromCamera,
  pickFromGallery,
  requestCameraPermission,
  type MediaFilter,
} from '@/device/pickers';
import type { PickedFile } from '@/device/types';
import { keepOnDevice } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { chooseOption, confirm } from '@/foundation/dialogs';
import type { PostType } from '@/foundation/records';
import { filePickerMediaTypeMapping } from '@/foundation/rules/mediaChoice';
import type { FilePickerOption } from '@/foundation/tables/mediaSources';
import { AppStrings, translate } from '@/i18n';
import type { Wanted } from './types';

async function mayUseCamera() {
  if (await requestCameraPermission()) return true;
  const wantsSettings = await confirm(
    translate(AppStrings.MEDIA_PERMISSION_TO_ACCESS_CAMERA),
    translate(AppStrings.MEDIA_PERMISSION_TO_ACCESS_CAMERA_DESCRIPTION),
    { text: translate(AppStrings.NAVIGATION_SETTINGS) },
  );
  if (wantsSettings) await openAppSettings();
  return false;
}

/** What the camera or picker is to offer. Nothing if the user refuses the camera, or cancels the question about it. */
async function chooseFilter(source: DeviceSource, mediaTypes: readonly PostType[]): Promise<MediaFilter | undefined> {
  const filter = filePickerMediaTypeMapping(mediaTypes) ?? 'images';
  if (source !== 'camera') return filter;
  if (!(await mayUseCamera())) return undefined;
  if (filter !== 'all' || cameraTakesAll) return filter;
  const kinds = [
    { text: translate(AppStrings.CALENDAR_PHOTO), icon: 'camera', filter: 'images' },
    { text: translate(AppStrings.CALENDAR_VIDEO), icon: 'video', filter: 'videos' },
  ] as const;
  return (await chooseOption(kinds, translate(AppStrings.MEDIA_CAMERA)))?.filter;
}

async function fromGallery(filter: MediaFilter, { selectionLimit = 0 }: Wanted) {
  const files = await pickFromGallery(filter, selectionLimit);
  const number = selectionLimit || files.length;
  if (files.length > number) showError(translate(AppStrings.MEDIA_ONLY_FIRST_FILES, { number }));
  return files.slice(0, number);
}

function fromFiles(_filter: MediaFilter, { mediaTypes, selectionLimit }: Wanted) {
  const takesSeveral = selectionLimit !== 1;
  const types = [
    ...(mediaTypes.includes('photo') ? ['image/*'] : []),
    // The service turns a PDF into pictures, one for each page.
    ...(mediaTypes.includes('photo') && takesSeveral ? ['application/pdf'] : []),
    ...(mediaTypes.includes('video') ? ['video/*'] : []),
  ];
  return pickDocuments(types.length > 0 ? types : ['image/gif'], takesSeveral);
}

/** Each gives an empty list when the user cancels. */
const devicePickers = {
  camera: (filter: MediaFilter) => pickFromCamera(filter),
  gallery: fromGallery,
  files: fromFiles,
};

export type DeviceSource = keyof typeof devicePickers;

export const isOnDevice = (source: FilePickerOption): source is DeviceSource => source in devicePickers;

/**
 * Lets the user pick files on the device, and gives none if that fails or is cancelled. `onOpen` is called just before
 * the system's camera or picker opens.
 */
export const pickOnDevice =
  (source: DeviceSource, wanted: Wanted, onOpen = () => {}): AppThunk<Promise<PickedFile[]>> =>
  async dispatch => {
    let forgetPost = () => {};
    try {
      const filter = await chooseFilter(source, wanted.mediaTypes);
      if (!filter) return [];
      onOpen();
      // The system may end the app while its picker is open.
      forgetPost = dispatch(keepOnDevice(source === 'camera'));
      return await devicePickers[source](filter, wanted);
    } catch (error) {
      // There may be no camera, or a file in a cloud is out of reach.
      reportError(error);
      showError(translate(AppStrings.APP_REQUEST_FAILED));
      return [];
    } finally {
      forgetPost();
    }
  };
