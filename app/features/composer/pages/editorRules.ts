// What the page of one version shows.
import type { Account, Provider, Version } from '@/foundation/records';
import { charLimit } from '@/foundation/tables/limits';
import { providerSupportingLinks } from '@/foundation/tables/networks';
import { textTraits } from '@/foundation/tables/networkTraits';

type Accounts = readonly Pick<Account, 'provider' | 'type' | 'characters'>[];

export function characterLimitOf(provider: Provider, version: Version, accounts: Accounts): number | undefined {
  const limits = charLimit(accounts, version);
  return provider === 'twitter' && version.details?.type === 'long_post' ? limits.twitterLongPost : limits[provider];
}

/** A story has text only on Instagram, if the user publishes it by hand. A TikTok video published by hand has none. */
export function showsText(provider: Provider, { type, details }: Version): boolean {
  if (provider === 'instagram') return details?.type !== 'story' || Boolean(details.reminder);
  if (provider === 'tiktok') return !(details?.reminder && type === 'video');
  return !(provider === 'facebook' && details?.type === 'story');
}

export function checkShowTitle(provider: Provider, { type, details }: Version): boolean {
  switch (textTraits[provider]?.titles) {
    case 'all':
    case 'spoiler':
      return true;
    case 'photos':
      return type === 'photo';
    case 'videos':
      return type === 'video' && details?.type !== 'reel' && details?.type !== 'story';
    default:
      return false;
  }
}

/** Link cards take the place of the media strip. */
export const showsCards = (provider: Provider, { type }: Version) =>
  type === 'carousel' || (type === 'link' && providerSupportingLinks.includes(provider));

/** Facebook lets no app post to profiles and groups: their owners get a reminder. */
export const showsReminderNotice = (provider: Provider, accounts: Accounts) =>
  provider === 'facebook' &&
  (accounts.every(({ type }) => type === 'fb_profile') || accounts.some(({ type }) => type === 'fb_group'));
