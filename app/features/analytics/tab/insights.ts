// What the networks tell about an account. Without an account the whole workspace is analysed, which has all tabs.
import type { Account } from '@/foundation/records';
import { competitorSocialOptions } from '@/foundation/tables/socialOptions';

type Analysed = Pick<Account, 'provider' | 'type'> | undefined;

export const hasOverview = (account: Analysed) =>
  account?.provider !== 'telegram' && account?.type !== 'fb_profile' && account?.type !== 'fb_group';

export const hasPostInsights = (account: Analysed) => hasOverview(account) && account?.provider !== 'google';

export const hasCompetitors = (account: Analysed) =>
  !account || competitorSocialOptions.some(({ provider }) => provider === account.provider);
