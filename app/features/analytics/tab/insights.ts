// What the networks tell about an account. Without an account the whole workspace is analysed, which has all tabs.
import type { Account } from '@/foundation/records';
import { analyticsTraits } from '@/foundation/tables/networkTraits';

type Analysed = Pick<Account, 'provider' | 'type'> | undefined;

const traitsOf = (account: Analysed) => account && analyticsTraits[account.provider];

export const hasOverview = (account: Analysed) =>
  traitsOf(account)?.insights !== 'none' && account?.type !== 'fb_profile' && account?.type !== 'fb_group';

export const hasPostInsights = (account: Analysed) =>
  hasOverview(account) && traitsOf(account)?.insights !== 'overview';

export const hasCompetitors = (account: Analysed) => !account || Boolean(traitsOf(account)?.hasCompetitors);
