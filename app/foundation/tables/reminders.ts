import { helpArticles, youtubeUrl } from '../config';
import type { ByProvider } from './networks';

/** The link that opens a network's app to publish a reminder post by hand. The text is an encoded URI component. */
export const reminderPostSocialProviderDeeplink: ByProvider<(encodedText: string) => string> = {
  instagram: () => 'instagram://story-camera',
  threads: encodedText => `barcelona://create?text=${encodedText}`,
  twitter: encodedText => `twitter://post?message=${encodedText}`,
  facebook: () => 'fb://',
  youtube: () => youtubeUrl,
};

/** The help articles on posting through reminders. */
export const articleLinks: ByProvider<string> = {
  threads: helpArticles.threadsReminders,
  twitter: helpArticles.twitterReminders,
  facebook: helpArticles.facebookReminders,
};
