import type { AccountType } from '../records';

export const socialAccountType = {
  fb_page: 'fb_page',
  fb_location: 'fb_location',
  fb_group: 'fb_group',
  fb_event: 'fb_event',
  fb_profile: 'fb_profile',
  linkedin: 'linkedin',
  in_profile: 'in_profile',
  in_page: 'in_page',
  instagram: 'instagram',
  ig_business: 'ig_business',
  twitter: 'twitter',
  pinterest: 'pinterest',
  google: 'google',
  youtube: 'youtube',
  wordpress: 'wordpress',
  wordpress_oauth: 'wordpress_oauth',
  tiktok: 'tiktok',
  telegram: 'telegram',
  mastodon: 'mastodon',
  threads: 'threads',
  bluesky: 'bluesky',
} as const satisfies { [T in Exclude<AccountType, 'pin_business' | 'pin_personal'>]: T };

export const wordpressConnectionType = { selfHosted: 0, hostedOnWP: 1 } as const;
