import { openAppSettings } from '@/device/links';
import { isIOS } from '@/device/platform';
import { showError } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import { onOpenGalleryPress } from '@/foundation/utils/browser';
import type { GalleryEntry } from '@/device/types';
import { AppStrings, translate } from '@/i18n';

export const permissionText = () =>
  translate(AppStrings.TOOLS_PLEASE_ALLOW_PERMISSIONS_CONFIRMATION, {
    platform: translate(isIOS ? AppStrings.TOOLS_PHOTOS : AppStrings.TOOLS_STORAGE),
  });

/** An alert that leads to the app's page in the system's settings. */
export async function offerSettings(title: string, message: string) {
  if (await confirm(title, message, { text: translate(AppStrings.NAVIGATION_SETTINGS) })) await openAppSettings();
}

export const openInGallery = (entry: GalleryEntry | undefined) =>
  onOpenGalleryPress(entry?.node.image.uri).catch(() => showError(translate(AppStrings.APP_REQUEST_FAILED)));
