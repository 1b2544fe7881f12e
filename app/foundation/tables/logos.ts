import type { Network } from '../records';
import { cdnUrl } from '../config';

interface Logo {
  circle: string;
  square: string;
}

const logo = (name: string): Logo => ({ circle: cdnUrl(name), square: cdnUrl(name) });

/** The networks' pictures on the CDN. To draw one, take `NetworkMark`: it is sharp at any size and there offline. */
export const logos: Readonly<Record<Network | 'default' | 'wordpress' | 'reddit', Logo>> = {
  default: { circle: '', square: '' },
  facebook: logo('facebook'),
  twitter: logo('twitter'),
  linkedin: logo('linkedin'),
  instagram: logo('instagram'),
  pinterest: logo('pinterest'),
  google: logo('google'),
  wordpress: logo('wordpress'),
  wordpress_basic: logo('wordpress'),
  wordpress_oauth: logo('wordpress'),
  youtube: logo('youtube'),
  tiktok: logo('tiktok'),
  telegram: logo('telegram'),
  mastodon: logo('mastodon_logos/mastodon'),
  threads: logo('threads'),
  reddit: logo('reddit'),
  bluesky: logo('bluesky'),
};
