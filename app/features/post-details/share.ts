import type { ShareOptions, ShareTarget } from '@/device/types';
import { fbAppId } from '@/foundation/config';
import type { PostKind, PostType, Provider } from '@/foundation/records';

/** What to hand to `share` of the device layer, so that a reminder post lands in its network's app where it can. */
export function shareOptions(
  provider: Provider,
  message: string,
  urls: string[] | undefined,
  kind: PostKind | null | undefined,
  type: PostType,
): ShareOptions {
  const post = (social: ShareTarget) => ({ message, urls, social, type: '', url: '' });
  const background = kind === 'story' && urls?.length === 1 ? urls[0] : undefined;
  const story = (social: ShareTarget) => ({
    message,
    ...(type === 'video' ? { backgroundVideo: background } : { backgroundImage: background }),
    social,
    appId: fbAppId,
  });

  if (provider === 'facebook' && background) return story('facebookstories');
  if (provider === 'facebook' && kind !== 'reel') return post('facebook');
  if (provider === 'instagram' && background) return story('instagramstories');
  if (provider === 'twitter' || provider === 'threads') return post(provider);
  return { message, urls };
}
