import type { Account, Post } from '@/foundation/records';

/** A post of an account given as "network" or "network/type". */
export function postOf(account: string, fields: Partial<Post> = {}): Post {
  const [provider, type = provider] = account.split('/');
  const user = { id: 1, name: 'Ada' };
  return {
    id: 1,
    user,
    state: 'scheduled',
    type: 'status',
    details: {},
    account: { provider, type } as Account,
    ...fields,
  };
}
