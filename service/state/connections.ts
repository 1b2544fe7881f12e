import type { Account, ConnectableAccount, Network } from '@/foundation/records';

import { refuse } from '../http/reply';
import type { OfferedKind } from '../seed/offers';
import { stateOf, type Db, type MemberRow, type UserRow, type WorkspaceRow } from './db';
import { demand, withDefaults } from './rights';
import { randomToken } from './sessions';
import { showAccount } from './show';

/** One visit to a network's authorization page. */
export interface Authorization {
  kind: OfferedKind;
  /** Missing if the visit began outside the app. */
  user?: UserRow;
  /** The account that is being reauthorized. */
  accountId?: number;
  /** Mastodon: the domain of the account's server. */
  server?: string;
  /** Threads: the name that the user has confirmed. */
  username?: string;
}

/** The visits, by the `state` in the address of their page. */
export const authorizationsOf = stateOf((_db: Db) => new Map<string, Authorization & { code: string }>());

type Offered = ConnectableAccount & { through: Network; server?: string };

/** The accounts that a user may add, by the token that the network gave for each. */
export const offeredTo = stateOf((_user: UserRow) => new Map<string, Offered>());

/** Gives the address of the page. */
export function beginAuthorization(db: Db, authorization: Authorization) {
  const state = randomToken();
  authorizationsOf(db).set(state, { ...authorization, code: randomToken() });
  return `${db.origin}/authorize/${state}`;
}

/** A code is good once, and for the user who asked for the page. */
export function redeem(db: Db, user: UserRow, { state = '', code }: { state?: string; code?: string }): Authorization {
  const authorization = authorizationsOf(db).get(state);
  authorizationsOf(db).delete(state);
  if (!code) refuse(422, 'Access was not granted.');
  if (authorization?.code !== code || (authorization.user ?? user) !== user) {
    refuse(422, 'The authorization has expired. Please start again.');
  }
  return authorization;
}

export const demandRightToAdd = (member: MemberRow) => demand(member.role === 'owner' || member.add_accounts);

type NewAccount = Pick<Account, 'social_id' | 'name' | 'provider' | 'type'> & Partial<Account>;

export function connect(call: { db: Db; workspace: WorkspaceRow; member: MemberRow }, fields: NewAccount) {
  const { db, workspace, member } = call;
  demandRightToAdd(member);
  if (
    workspace.accounts.some(({ provider, social_id }) => provider === fields.provider && social_id === fields.social_id)
  ) {
    refuse(422, 'This account is already connected.');
  }
  const account: Account = {
    id: db.nextId(),
    picture: null,
    added_by: member.user.id,
    locked: false,
    permissions: { can_access: true },
    ...fields,
  };
  workspace.accounts.push(account);
  if (member.role !== 'owner') member.access.set(account.id, withDefaults({}));
  return showAccount(account, member);
}
