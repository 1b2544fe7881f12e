import Share, { Social } from 'react-native-share';
import { openInSystem } from './links';
import type { ShareOptions } from './types';

const postTargets = { facebook: Social.Facebook, twitter: Social.Twitter } as const;

async function start({ social, message, url, urls, backgroundImage, backgroundVideo, appId = '' }: ShareOptions) {
  // The library fails on an empty list, and takes every key that is there for a value.
  const content = { message, ...(urls?.length ? { urls } : {}) };
  const story = { appId, ...(backgroundVideo ? { backgroundVideo } : { backgroundImage }) };

  if (social === 'facebookstories') return Share.shareSingle({ ...story, social: Social.FacebookStories });
  if (social === 'instagramstories') return Share.shareSingle({ ...story, social: Social.InstagramStories });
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

/** True when another app has got the content, false when the user has closed the sheet. */
export const share = async (options: ShareOptions) => (await start(options)).success;
