import { AppStrings, type TextKey } from '@/i18n';
import type { Provider } from '../records';
import { pollDurationsOf } from '../tables/polls';

/** A poll's duration if the network offers it, else the network's first. Saved posts hold it as a number. */
export function getCorrectDuration(provider: Provider, duration: string | number | undefined): string {
  const offered = pollDurationsOf(provider);
  return (offered.find(({ id }) => id === String(duration)) ?? offered[0]).id;
}

export const reminderInfo = (provider: Provider): TextKey =>
  provider === 'tiktok'
    ? AppStrings.NEW_POST_YOU_WILL_GET_A_REMINDER_TIKTOK
    : AppStrings.NEW_POST_YOU_WILL_GET_A_REMINDER;
