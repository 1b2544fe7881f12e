import { AppStrings, type TextKey } from '@/i18n';
import type { ByProvider } from './networks';

export const optionCharLimitBySocialNetwork: ByProvider<number> = { linkedin: 30, twitter: 25, mastodon: 50 };

export interface PollDuration {
  /** Days. */
  id: string;
  name: TextKey;
}

type PollDurations = readonly [PollDuration, ...PollDuration[]];

/** A network without an entry uses "default". A poll starts with the first choice. */
export const pollDurationsBySocialNetwork: ByProvider<PollDurations> & { default: PollDurations } = {
  default: [
    { id: '1', name: AppStrings.NEW_POST_1_DAY },
    { id: '3', name: AppStrings.NEW_POST_3_DAYS },
    { id: '7', name: AppStrings.NEW_POST_1_WEEK },
  ],
  linkedin: [
    { id: '1', name: AppStrings.NEW_POST_1_DAY },
    { id: '3', name: AppStrings.NEW_POST_3_DAYS },
    { id: '7', name: AppStrings.NEW_POST_1_WEEK },
    { id: '14', name: AppStrings.NEW_POST_2_WEEKS },
  ],
  twitter: [
    { id: '1', name: AppStrings.NEW_POST_1_DAY },
    { id: '2', name: AppStrings.NEW_POST_2_DAYS },
    { id: '3', name: AppStrings.NEW_POST_3_DAYS },
    { id: '4', name: AppStrings.NEW_POST_4_DAYS },
    { id: '5', name: AppStrings.NEW_POST_5_DAYS },
    { id: '6', name: AppStrings.NEW_POST_6_DAYS },
    { id: '7', name: AppStrings.NEW_POST_1_WEEK },
  ],
  mastodon: [
    { id: '1', name: AppStrings.NEW_POST_1_DAY },
    { id: '3', name: AppStrings.NEW_POST_3_DAYS },
    { id: '7', name: AppStrings.NEW_POST_1_WEEK },
  ],
};
