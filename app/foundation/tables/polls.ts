import { AppStrings, type TextKey } from '@/i18n';
import type { Provider } from '../records';
import type { ByProvider } from './networks';
import type { PollNetwork } from './networkTraits';

export const optionCharLimitBySocialNetwork: ByProvider<number> = {
  linkedin: 30,
  twitter: 25,
  mastodon: 50,
} satisfies Record<PollNetwork, number>;

export interface PollDuration {
  /** Days. */
  id: string;
  name: TextKey;
}

type PollDurations = readonly [PollDuration, ...PollDuration[]];

const usual: PollDurations = [
  { id: '1', name: AppStrings.NEW_POST_1_DAY },
  { id: '3', name: AppStrings.NEW_POST_3_DAYS },
  { id: '7', name: AppStrings.NEW_POST_1_WEEK },
];

/** A poll starts with the first choice. */
export const pollDurationsBySocialNetwork: ByProvider<PollDurations> = {
  default: usual,
  linkedin: [...usual, { id: '14', name: AppStrings.NEW_POST_2_WEEKS }],
  twitter: [
    { id: '1', name: AppStrings.NEW_POST_1_DAY },
    { id: '2', name: AppStrings.NEW_POST_2_DAYS },
    { id: '3', name: AppStrings.NEW_POST_3_DAYS },
    { id: '4', name: AppStrings.NEW_POST_4_DAYS },
    { id: '5', name: AppStrings.NEW_POST_5_DAYS },
    { id: '6', name: AppStrings.NEW_POST_6_DAYS },
    { id: '7', name: AppStrings.NEW_POST_1_WEEK },
  ],
  mastodon: usual,
} satisfies Record<PollNetwork | 'default', PollDurations>;

export const pollDurationsOf = (provider: Provider) => pollDurationsBySocialNetwork[provider] ?? usual;
