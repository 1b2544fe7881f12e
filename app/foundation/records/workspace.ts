import type { AccountType, Network } from './account';

export type Role = 'owner' | 'admin' | 'editor' | 'client';
export type Approver = 'admin' | 'client';

export interface Person {
  id: number;
  name: string;
  picture?: string;
}

export interface Workspace {
  id: number;
  name: string;
  picture?: string;
  industry?: string;
  owner: Person;
  /** Everybody but the owner. */
  members: (Person & { role: Role; pending_invitation?: boolean })[];
}

export interface MemberRights {
  add_accounts?: boolean;
  require_2fa?: boolean;
  post_actions?: boolean;
}

/** What a member may do with one account. */
export interface AccountRights {
  approval_needed?: boolean;
  post_as_owner?: boolean;
  post_approval?: boolean;
  approval_needed_by?: Approver[];
}

export interface MemberUser extends MemberRights {
  id: number;
  /** Missing until the invitation is accepted. */
  name?: string;
  email: string;
  picture?: string;
  role: Role;
  pending_invitation?: boolean;
}

export interface MemberAccount extends AccountRights {
  id: number;
  name: string;
  provider: Network;
  details?: { picture: string | null; type: AccountType };
}

export interface Member {
  user: MemberUser;
  accounts: MemberAccount[];
}

export interface Members {
  owner: Person & { email: string };
  members: Member[];
}

/** A member as the settings of one account list them. */
export type MemberAccess = MemberUser & AccountRights;

export interface HomeWidget {
  id: number | string;
  title: string;
  description: string;
  color: string;
  enabled: boolean;
  caption: string;
}
