import Share, { Social } from 'react-native-share';
import { openInSystem } from './links';
import { isAndroid } from './platform';
import type { ShareOptions } from './types';

const postTargets = { facebook: Social.Facebook, twitter: Social.Twitter } as const;

const storyTargets = {
  facebookstories: { social: Social.FacebookStories, app: 'com.facebook.katana' },
  instagramstories: { social: Social.InstagramStories, app: 'com.instagram.android' },
} as const;

async function start({ social, message, url, urls, backgroundImage, backgroundVideo, appId = '' }: ShareOptions) {
  // The library fails on an empty list, and takes every key that is there for a value.
  const content = { message, ...(urls?.length ? { urls } : {}) };
  const story = { appId, ...(backgroundVideo ? { backgroundVideo } : { backgroundImage }) };

  if (social === 'facebookstories' || social === 'instagramstories') {
    const target = storyTargets[social];
    // Android would open the file in some viewer, and call that a success.
    const isMissing = isAndroid && !(await Share.isPackageInstalled(target.app)).isInstalled;
    if (isMissing) throw new Error("The network's app is not installed.");
    return Share.shareSingle({ ...story, social: target.social });
  }
  if (social === 'facebook' || social === 'twitter') {
    return Share.shareSingle({ ...content, url, social: postTargets[social] });
  }
  // The library has no target for Threads. Its compose link takes a text; files have to go through the sheet.
  if (social === 'threads' && !content.urls) {
    await openInSystem(`https://www.threads.net/intent/post?text=${encodeURIComponent(message)}`);
    return { success: true };
  }
  return Share.open({ ...content, failOnCancel: false });
}

/**
 * True when another app has got the content, false when the user has closed the sheet. Rejects when it can't be shared.
 * On Android this relies on plugins/withMendedShare.js.
 */
export const share = async (options: ShareOptions) => (await start(options)).success;
