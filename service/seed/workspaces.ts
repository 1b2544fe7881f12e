import type { AccountRights, MemberRights, Role } from '@/foundation/records';

import { pictureUrl } from '../pictures';
import type { Db, UserRow, WorkspaceRow } from '../state/db';
import { withDefaults } from '../state/rights';
import { addMember, addUser, addWorkspace } from '../state/users';
import { allKindsOfAccounts, commonAccounts, seedAccounts, type AccountPlan } from './accounts';
import { seededUser, type Who } from './users';

export const workspaceNames = {
  /** The demo user owns it, and is in it after signing in. */
  main: 'Northlight Travel',
  asAdmin: 'Café Zoë ☕',
  asEditor: 'Bergsportverein Garmisch-Partenkirchen und Umgebung e. V.',
  asClient: '京都 Ryokan Sakura',
  /** The demo user owns it too. It has no accounts, members, labels, posts or picture. */
  empty: 'Side project',
  /** Belongs to `stranger`, who shares no workspace with the other users. */
  foreign: 'Stone & Partners',
};

export type Where = keyof typeof workspaceNames;

export function seededWorkspace(db: Db, where: Where): WorkspaceRow {
  const workspace = db.workspaces.find(({ name }) => name === workspaceNames[where]);
  if (!workspace) throw new Error(`The seeded workspace "${where}" is gone`);
  return workspace;
}

const labelColors = {
  'Summer campaign': '#F5B942',
  'Behind the scenes': '#8E7CF0',
  Evergreen: '#4CB782',
  Offers: '#F28EBB',
  'Tips & tricks': '#4AA8E8',
  '🎄 Holidays': '#E5645A',
  'Customer stories and first-hand reports from around the world': '#8A97A8',
};

interface Terms extends MemberRights {
  /** How many of the workspace's accounts the member is given. Missing: all. */
  accounts?: number;
  rights?: AccountRights;
  pending_invitation?: boolean;
}

function join(workspace: WorkspaceRow, user: UserRow, role: Role, { accounts, rights, ...more }: Terms = {}) {
  const given = workspace.accounts.slice(0, accounts).map(({ id }) => [id, withDefaults(rights ?? {})] as const);
  addMember(workspace, user, role, { ...more, access: new Map(given) });
  if (!more.pending_invitation) user.workspace ??= workspace.id;
}

export function seedWorkspaces(db: Db) {
  const user = (who: Who) => seededUser(db, who);

  function found(where: Where, owner: Who, industry: string, accounts: AccountPlan[]) {
    const name = workspaceNames[where];
    const workspace = addWorkspace(db, { name, industry, owner: user(owner), picture: pictureUrl(db, 'emblem', name) });
    seedAccounts(db, workspace, accounts);
    const labels = Object.entries(labelColors).slice(0, accounts.length);
    workspace.labels = labels.map(([label, color]) => ({ id: db.nextId(), name: label, color }));
    workspace.owner.workspace ??= workspace.id;
    return workspace;
  }

  const main = found('main', 'demo', 'Travel/Hospitality/Leisure', allKindsOfAccounts(db));
  const needsApproval: AccountRights = { approval_needed: true, approval_needed_by: ['admin'] };
  join(main, user('admin'), 'admin', { add_accounts: true });
  join(main, user('editor'), 'editor', { accounts: 8, rights: needsApproval });
  join(main, user('client'), 'client', { accounts: 3, post_actions: false, rights: { post_approval: true } });
  join(main, user('twoFactor'), 'editor', { accounts: 4 });
  join(main, user('forcedTwoFactor'), 'editor', { accounts: 2, require_2fa: true });
  join(main, user('undecided'), 'client', { accounts: 2, post_actions: true });
  const invited = addUser(db, { name: 'invited', email: 'invited@example.com' });
  join(main, invited, 'editor', { accounts: 1, pending_invitation: true });

  const ids = main.accounts.map(({ id }) => id);
  main.groups = [
    { id: db.nextId(), name: 'Main channels', accounts: ids.slice(0, 4), delay: { duration: 0, unit: 'Minute' } },
    { id: db.nextId(), name: 'Short texts', accounts: ids.slice(8, 11), delay: { duration: 15, unit: 'Minute' } },
  ];

  const cafe = found('asAdmin', 'admin', 'Food & Beverage', commonAccounts('Café Zoë', 'cafe.zoe'));
  join(cafe, user('demo'), 'admin', { add_accounts: true });
  join(cafe, user('undecided'), 'editor');

  const club = found('asEditor', 'admin', 'Non-Profit', commonAccounts('Bergsportverein', 'bergsport.gap'));
  join(club, user('demo'), 'editor', { rights: needsApproval });

  const inn = found('asClient', 'twoFactor', 'Other', commonAccounts('旅館さくら', 'ryokan.sakura'));
  join(inn, user('demo'), 'client', { post_actions: true, rights: { post_approval: true } });

  found('empty', 'demo', 'Other', []).picture = undefined;
  found('foreign', 'stranger', 'Agency', commonAccounts('Stone & Partners', 'stone.partners'));
  user('undecided').workspace = null;
}
