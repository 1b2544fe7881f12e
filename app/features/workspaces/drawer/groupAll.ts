import type { Account, Network } from '@/foundation/records';
import { isWordPress } from '@/foundation/tables/networks';

/** One section for each network, in the order in which the list first names them. */
export function groupAll(accounts: readonly Account[]) {
  const sections = new Map<Network, Account[]>();
  for (const account of accounts) {
    const provider = isWordPress(account.provider) ? 'wordpress_basic' : account.provider;
    sections.set(provider, [...(sections.get(provider) ?? []), account]);
  }
  return Array.from(sections, ([provider, data]) => ({ key: String(provider), provider, data }));
}
