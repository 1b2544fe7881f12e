import { AppStrings, type TextKey } from '@/i18n';
import type { AccountType, Network } from '../records';

interface AccountTypeChoice {
  name: TextKey;
  accountType: AccountType;
}

export interface SocialOption {
  provider: Network;
  /** The kinds of account to choose from, or the network's only kind. */
  options: readonly AccountTypeChoice[] | AccountType;
}

const facebook: SocialOption = {
  provider: 'facebook',
  options: [
    { name: AppStrings.NEW_POST_SOCIAL_FACEBOOK_PROFILE, accountType: 'fb_profile' },
    { name: AppStrings.NEW_POST_SOCIAL_FACEBOOK_PAGE, accountType: 'fb_page' },
    { name: AppStrings.NEW_POST_SOCIAL_FACEBOOK_GROUP, accountType: 'fb_group' },
    { name: AppStrings.NEW_POST_SOCIAL_FACEBOOK_LOCATION, accountType: 'fb_location' },
  ],
};

const linkedin: SocialOption = {
  provider: 'linkedin',
  options: [
    { name: AppStrings.NEW_POST_SOCIAL_LINKEDIN_PROFILE, accountType: 'in_profile' },
    { name: AppStrings.NEW_POST_SOCIAL_LINKEDIN_PAGE, accountType: 'in_page' },
  ],
};

const instagram: SocialOption = {
  provider: 'instagram',
  options: [
    { name: AppStrings.NEW_POST_SOCIAL_INSTAGRAM_PROFESSIONAL_FB, accountType: 'ig_business' },
    { name: AppStrings.NEW_POST_SOCIAL_INSTAGRAM_PROFESSIONAL, accountType: 'instagram' },
  ],
};

const twitter: SocialOption = { provider: 'twitter', options: 'twitter' };

/** The networks on which an account can be connected. */
export const socialOptions: readonly SocialOption[] = [
  facebook,
  linkedin,
  instagram,
  twitter,
  { provider: 'pinterest', options: 'pinterest' },
  { provider: 'youtube', options: 'youtube' },
  { provider: 'tiktok', options: 'tiktok' },
  { provider: 'google', options: 'google' },
  { provider: 'telegram', options: 'telegram' },
  { provider: 'mastodon', options: 'mastodon' },
  { provider: 'threads', options: 'threads' },
  { provider: 'bluesky', options: 'bluesky' },
];

/** The networks on which a competitor can be tracked. */
export const competitorSocialOptions: readonly SocialOption[] = [facebook, instagram, twitter];
