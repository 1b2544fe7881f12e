import { AppStrings, type TextKey } from '@/i18n';
import type { AccountType, Network } from '../records';
import { analyticsTraits } from './networkTraits';

interface AccountTypeChoice {
  name: TextKey;
  accountType: AccountType;
}

export interface SocialOption {
  provider: Network;
  /** The kinds of account to choose from, or the network's only kind. */
  options: readonly AccountTypeChoice[] | AccountType;
}

/** In the order of the tiles. Null: the network has none. */
const accountTypes: Record<Network, SocialOption['options'] | null> = {
  facebook: [
    { name: AppStrings.NEW_POST_SOCIAL_FACEBOOK_PROFILE, accountType: 'fb_profile' },
    { name: AppStrings.NEW_POST_SOCIAL_FACEBOOK_PAGE, accountType: 'fb_page' },
    { name: AppStrings.NEW_POST_SOCIAL_FACEBOOK_GROUP, accountType: 'fb_group' },
    { name: AppStrings.NEW_POST_SOCIAL_FACEBOOK_LOCATION, accountType: 'fb_location' },
  ],
  linkedin: [
    { name: AppStrings.NEW_POST_SOCIAL_LINKEDIN_PROFILE, accountType: 'in_profile' },
    { name: AppStrings.NEW_POST_SOCIAL_LINKEDIN_PAGE, accountType: 'in_page' },
  ],
  instagram: [
    { name: AppStrings.NEW_POST_SOCIAL_INSTAGRAM_PROFESSIONAL_FB, accountType: 'ig_business' },
    { name: AppStrings.NEW_POST_SOCIAL_INSTAGRAM_PROFESSIONAL, accountType: 'instagram' },
  ],
  twitter: 'twitter',
  pinterest: 'pinterest',
  youtube: 'youtube',
  tiktok: 'tiktok',
  google: 'google',
  telegram: 'telegram',
  mastodon: 'mastodon',
  threads: 'threads',
  bluesky: 'bluesky',
  wordpress_basic: null,
  wordpress_oauth: null,
};

/** The networks on which an account can be connected. */
export const socialOptions: readonly SocialOption[] = (Object.keys(accountTypes) as Network[]).flatMap(provider => {
  const options = accountTypes[provider];
  return options ? { provider, options } : [];
});

/** The networks on which a competitor can be tracked. */
export const competitorSocialOptions = socialOptions.filter(
  ({ provider }) => analyticsTraits[provider]?.hasCompetitors,
);
