import Share, { Social } from 'react-native-share';
import { openInSystem } from './links';
import { MissingAppError } from './missingApp';
import { isAndroid } from './platform';
import type { ShareOptions } from './types';

const targets = {
  facebook: { social: Social.Facebook, app: 'com.facebook.katana' },
  twitter: { social: Social.Twitter, app: 'com.twitter.android' },
  facebookstories: { social: Social.FacebookStories, app: 'com.facebook.katana' },
  instagramstories: { social: Social.InstagramStories, app: 'com.instagram.android' },
} as const;

/** Without the app Android opens a viewer, or a web page that lacks the content, and calls that a success. */
async function ensureInstalled(app: string) {
  if (isAndroid && !(await Share.isPackageInstalled(app)).isInstalled) throw new MissingAppError(app);
}

function openSheet(message: string, urls: string[]) {
  // The library fails on an empty list. Android offers a list, even of one, only to the apps that take several files.
  const files = urls.length > 1 ? { urls } : urls[0] && { url: urls[0] };
  return Share.open({ message, ...files, failOnCancel: false });
}

async function start({ social, message, url, urls = [], backgroundImage, backgroundVideo, appId = '' }: ShareOptions) {
  const hasFiles = urls.length > 0;

  if (social === 'facebookstories' || social === 'instagramstories') {
    await ensureInstalled(targets[social].app);
    // To the library, a key that is present has a value, even if that is undefined.
    const background = backgroundVideo ? { backgroundVideo } : { backgroundImage };
    return Share.shareSingle({ appId, ...background, social: targets[social].social });
  }
  if (social === 'facebook' || social === 'twitter') {
    // X's web page takes a text.
    if (hasFiles || social === 'facebook') await ensureInstalled(targets[social].app);
    const options = { message, url, ...(hasFiles && { urls }), social: targets[social].social };
    // Files always go there as a list, which an app may refuse for videos.
    return Share.shareSingle(options).catch(() => openSheet(message, urls));
  }
  // The library has no target for Threads. Its compose link takes a text; files have to go through the sheet.
  if (social === 'threads' && !hasFiles) {
    await openInSystem(`https://www.threads.net/intent/post?text=${encodeURIComponent(message)}`);
    return { success: true };
  }
  return openSheet(message, urls);
}

/**
 * True when another app has got the content, false when the user has closed the sheet. Rejects when it can't be shared.
 * On Android this relies on plugins/withMendedLibraries.js.
 */
export const share = async (options: ShareOptions) => (await start(options)).success;
