import { helpArticles, youtubeUrl } from '../config';
import type { ByProvider } from './networks';
import type { ReminderNetwork } from './networkTraits';

type Link = (encodedText: string) => string;

/** The link that opens a network's app to publish a reminder post by hand. The text is an encoded URI component. */
export const reminderPostSocialProviderDeeplink: ByProvider<Link | null> = {
  instagram: () => 'instagram://story-camera',
  threads: encodedText => `barcelona://create?text=${encodedText}`,
  twitter: encodedText => `twitter://post?message=${encodedText}`,
  facebook: () => 'fb://',
  youtube: () => youtubeUrl,
  tiktok: null,
} satisfies Record<ReminderNetwork, Link | null>;

/** The help articles on posting through reminders. */
export const articleLinks: ByProvider<string | null> = {
  threads: helpArticles.threadsReminders,
  twitter: helpArticles.twitterReminders,
  facebook: helpArticles.facebookReminders,
  instagram: null,
  youtube: null,
  tiktok: null,
} satisfies Record<ReminderNetwork, string | null>;
