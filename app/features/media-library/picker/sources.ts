import { reportError } from '@/device/crashReports';
import { openAppSettings } from '@/device/links';
import { pickDocuments, pickFromCamera, pickFromGallery, requestCameraPermission } from '@/device/pickers';
import type { PickedFile } from '@/device/types';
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
}

interface Source {
  title: TextKey;
  icon: IconName;
  /** Gives no files when the user cancels. */
  pick: (wanted: Wanted) => Promise<PickedFile[]>;
}

const filterOf = ({ mediaTypes }: Wanted) => filePickerMediaTypeMapping(mediaTypes) ?? 'images';

async function fromCamera(wanted: Wanted) {
  if (await requestCameraPermission()) return pickFromCamera(filterOf(wanted));
  const wantsSettings = await confirm(
    translate(AppStrings.MEDIA_PERMISSION_TO_ACCESS_CAMERA),
    translate(AppStrings.MEDIA_PERMISSION_TO_ACCESS_CAMERA_DESCRIPTION),
    { text: translate(AppStrings.NAVIGATION_SETTINGS) },
  );
  if (wantsSettings) await openAppSettings();
  return [];
}

function documentTypesOf({ mediaTypes, shouldUpload }: Wanted) {
  // Only an upload turns a PDF into pictures.
  const forPhotos = shouldUpload ? ['image/*', 'application/pdf'] : ['image/*'];
  const types = [
    ...(mediaTypes.includes('photo') ? forPhotos : []),
    ...(mediaTypes.includes('video') ? ['video/*'] : []),
  ];
  return types.length > 0 ? types : ['image/gif'];
}

function fromFiles(wanted: Wanted) {
  // Of several files for one picture, whichever was saved last would win.
  const multiple = wanted.shouldUpload || wanted.selectionLimit !== 1;
  return pickDocuments(documentTypesOf(wanted), multiple).catch(() => []);
}

/** A source is offered once it has its entry here. */
const sources: Partial<Record<FilePickerOption, Source>> = {
  camera: { title: AppStrings.MEDIA_CAMERA, icon: 'camera', pick: fromCamera },
  gallery: {
    title: AppStrings.MEDIA_GALLERY,
    icon: 'images',
    pick: wanted => pickFromGallery(filterOf(wanted), wanted.selectionLimit),
  },
  files: { title: AppStrings.MEDIA_FILES, icon: 'folder', pick: fromFiles },
};

export function chooseSource(actions: readonly FilePickerOption[]) {
  const offered = actions.flatMap(action => sources[action] ?? []);
  return chooseOption(offered.map(source => ({ ...source, text: translate(source.title) })));
}

/** Never rejects: a camera may be missing, or a photo in the cloud out of reach. */
export async function pickFrom(source: Source, wanted: Wanted) {
  try {
    return await source.pick(wanted);
  } catch (error) {
    reportError(error);
    showError(translate(AppStrings.APP_REQUEST_FAILED));
    return [];
  }
}
