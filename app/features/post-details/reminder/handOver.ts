// How a reminder post gets into its network's app.
import { copyToClipboard } from '@/device/clipboard';
import { deleteFile } from '@/device/files';
import { saveToGallery } from '@/device/gallery';
import { openAppSettings } from '@/device/links';
import { MissingAppError } from '@/device/missingApp';
import { isAndroid } from '@/device/platform';
import { share } from '@/device/share';
import { showError } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import type { Media, Network, Post } from '@/foundation/records';
import { reminderPostSocialProviderDeeplink } from '@/foundation/tables/reminders';
import { openAppLink } from '@/foundation/utils/browser';
import { hasAndroidPermission, urlToLocalFile } from '@/foundation/utils/downloads';
import { copyPostText } from '@/foundation/utils/text';
import { AppStrings, translate, type TextKey, type TextValues } from '@/i18n';
import { shareOptions } from '../share';

/** The pop-up that shows while media are fetched. */
interface Progress {
  open: () => void;
  close: () => Promise<void>;
}

/** The other app may read these files at any time, so they stay until the next handover or launch. */
const sharedFiles: string[] = [];

const discard = (files: string[]) => Promise.allSettled(files.map(deleteFile));

function fail(text: TextKey, values?: TextValues) {
  showError(translate(text, values));
  return false;
}

const failWithoutApp = (provider: Network) =>
  fail(AppStrings.POST_DETAILS_YOU_SHOULD_HAVE_PROVIDER_APP_INSTALLED, { provider });

async function showPermissionAlert() {
  const platform = translate(isAndroid ? AppStrings.POST_DETAILS_STORAGE : AppStrings.POST_DETAILS_PHOTOS);
  const wantsSettings = await confirm(
    translate(AppStrings.POST_DETAILS_PLEASE_ALLOW_PERMISSION),
    translate(AppStrings.POST_DETAILS_PLEASE_ALLOW_PERMISSION_CONFIRMATION, { platform }),
    { text: translate(AppStrings.NAVIGATION_SETTINGS) },
  );
  if (wantsSettings) await openAppSettings();
}

async function throughShare(post: Post, provider: Network, message: string, progress: Progress) {
  const media = post.media ?? [];
  const files: string[] = [];
  if (media.length > 0) progress.open();
  try {
    for (const item of media) files.push(await urlToLocalFile(item));
  } catch {
    await discard(files);
    return fail(AppStrings.POST_DETAILS_MEDIA_NOT_DOWNLOADED);
  } finally {
    await progress.close();
  }

  sharedFiles.push(...files);
  const options = shareOptions(provider, message, files.length > 0 ? files : undefined, post.details?.type, post.type);
  return share(options).catch(error =>
    error instanceof MissingAppError ? failWithoutApp(provider) : fail(AppStrings.APP_REQUEST_FAILED),
  );
}

/** Returns how many files it has added to the gallery, or nothing if the gallery has refused one. */
async function fillGallery(media: readonly Media[], progress: Progress) {
  if (isAndroid && !(await hasAndroidPermission())) return void showPermissionAlert();
  progress.open();
  const files: string[] = [];
  for (const item of media) {
    const file = await urlToLocalFile(item).catch(() => undefined);
    // The last one first: a gallery shows the newest on top.
    if (file) files.unshift(file);
  }

  let isRefused = false;
  for (const file of files) {
    try {
      await saveToGallery(file);
    } catch {
      isRefused = true;
      void progress.close();
      void showPermissionAlert();
    }
  }
  await Promise.all([discard(files), progress.close()]);
  return isRefused ? undefined : files.length;
}

async function throughGallery(media: readonly Media[], provider: Network, link: string, progress: Progress) {
  const saved = media.length > 0 ? await fillGallery(media, progress) : 0;
  if (saved === undefined) return false;
  const isComplete = saved === media.length;
  if (!isComplete && saved === 0) return fail(AppStrings.POST_DETAILS_MEDIA_NOT_DOWNLOADED);
  try {
    await openAppLink(link);
  } catch {
    return failWithoutApp(provider);
  }
  return isComplete || fail(AppStrings.POST_DETAILS_MEDIA_NOT_DOWNLOADED);
}

/** Copies the text and opens the network's app. Tells whether that has received the whole post, and shows why not. */
export async function handOver(post: Post, provider: Network, progress: Progress): Promise<boolean> {
  void discard(sharedFiles.splice(0));
  const text = copyPostText(post);
  if (text) await copyToClipboard(text);

  // A thread is pasted piece by piece.
  const message = provider === 'threads' && post.comments?.length ? '' : text;
  const linkTo = isAndroid && provider !== 'youtube' ? undefined : reminderPostSocialProviderDeeplink[provider];
  if (!linkTo) return throughShare(post, provider, message, progress);
  // Half of a surrogate pair can't be encoded.
  const link = linkTo(encodeURIComponent(message.replace(/\p{Surrogate}/gu, '')));
  return throughGallery(post.media ?? [], provider, link, progress);
}
