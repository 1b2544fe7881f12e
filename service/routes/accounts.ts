/*
 * Serves the requests by which a workspace member lists, configures, moves and removes connected
 * accounts. Handlers that name an account start from findAccount, which searches what the member
 * reaches, or from findOwnAccount, which also demands the right to configure. Most changes of
 * settings then go through configure, which writes onto the stored record and answers with its
 * shown form. Accounts, posts and the members' access maps hang on the workspace row and are tied
 * together by the account id, so removing or moving an account has to touch all three.
 */
import type { Account, MemberAccess } from '@/foundation/records';

import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import type { MemberRow, WorkspaceRow } from '../state/db';
import { storeFile } from '../state/files';
import { later } from '../state/jobs';
import { isIn } from '../state/postFilter';
import { accountsOf, demand, manages, mayConfigure, memberOf, withDefaults } from '../state/rights';
import { besideOwner, showAccount, showMemberUser } from '../state/show';
import { iso } from '../state/time';
import { notify } from '../state/users';
import { accountRights, findMember } from './members';

/**
 * The part of a call that the lookups need, so a handler can pass its whole call or a copy with
 * other params. The provider is absent where the path names just the id.
 */
interface AccountCall {
  workspace: WorkspaceRow;
  member: MemberRow;
  params: { id: string; provider?: string };
}

/** The account that a path names, if the member reaches it and it is of the network that the path names. */
export function findAccount({ workspace, member, params }: AccountCall): Account {
  // Without a provider in the path, an account is compared with its own provider and passes. With
  // 'pinterest' in the path, the id of a Facebook account is not found even if the member reaches
  // it.
  const accounts = accountsOf(workspace, member).filter(({ provider }) => provider === (params.provider ?? provider));
  return find(accounts, params.id, 'Account');
}

/**
 * Looks the account up before it asks for the right, so an account out of reach fails as not found
 * and not as forbidden.
 */
function findOwnAccount(call: AccountCall): Account {
  const account = findAccount(call);
  demand(mayConfigure(call.member, account));
  return account;
}

/** Changes the settings of an account and answers with it. */
function configure(call: AccountCall, changeOf: (account: Account) => Partial<Account>): Account {
  // The right is checked before changeOf runs, and a refusal inside changeOf comes before the
  // assignment, so a refused request leaves the settings as they were.
  const account = findOwnAccount(call);
  return showAccount(Object.assign(account, changeOf(account)), call.member);
}

/** Takes an account out of its workspace and gives its posts. */
function takeOut(workspace: WorkspaceRow, account: Account) {
  // Collected before the next statement drops these posts from the workspace, since afterwards
  // they could not be found there.
  const posts = workspace.posts.filter(post => post.account_id === account.id);
  workspace.posts = workspace.posts.filter(post => post.account_id !== account.id);
  // Compares by identity, so callers must pass the stored account itself and not a copy of it.
  workspace.accounts = workspace.accounts.filter(other => other !== account);
  // An entry left behind would give the member access again if an account with this id came back
  // to the workspace.
  for (const { access } of workspace.members) access.delete(account.id);
  return posts;
}

export const accountRoutes = [
  route.workspace('GET /api/v1/accounts', {}, ({ workspace, member }) =>
    accountsOf(workspace, member).map(account => showAccount(account, member)),
  ),

  route.workspace('DELETE /api/v1/workspaces/:workspaceId/accounts/:id', {}, call => {
    // The posts that takeOut returns are not kept here, so they go together with the account.
    takeOut(call.workspace, findOwnAccount(call));
  }),

  // The composer sends this for whoever picks the account, so it asks for no right to the settings.
  route.workspace('PUT /api/v1/accounts/:provider/:id/sync_info', { body: { silent: is.flag } }, call => {
    const account = findAccount(call);
    if (!account.permissions.can_access) refuse(422, 'Please reauthorize this account first.');
    return showAccount(account, call.member);
  }),

  route.workspace('PUT /api/v1/accounts/:provider/:id/sync_posts', { body: { date: is.instant } }, call => {
    const { db, user, workspace } = call;
    // Looked up here as well as inside configure, because the queue flag has to be read before
    // configure raises it.
    const account = findOwnAccount(call);
    if (account.posts_sync_in_queue) refuse(422, 'The posts of this account are already being synced.');
    // Raised before the job is handed over, so a second request in the meantime meets the refusal
    // above until the job lowers the flag.
    const answer = configure(call, () => ({ posts_sync_in_queue: true }));
    later(db, () => {
      // The clock is read when the job runs, so last_posts_sync is the time of completion and not
      // that of the request.
      Object.assign(account, { posts_sync_in_queue: false, last_posts_sync: iso(db.now()) });
      const description = `The posts of ${account.name} are up to date.`;
      notify(db, user, 'posts_sync_ready', { title: 'Posts synced', description, workspace_id: workspace.id });
    });
    return answer;
  }),

  route.workspace(
    'PUT /api/v1/accounts/:id/auto_sync',
    { body: { key: is.oneOf(['auto_sync_posts', 'sync_media', 'sync_non_admin_posts']), value: is.flag } },
    call =>
      configure(call, ({ provider }) => {
        const { key, value } = call.body;
        // The body check already limits the keys, but this rule depends on the network, so it has
        // to wait until the account is known.
        if (key === 'sync_non_admin_posts' && provider !== 'pinterest') refuse(422, 'Only Pinterest has this option.');
        return { [key]: value };
      }),
  ),

  route.workspace(
    'PUT /api/v1/workspaces/:workspaceId/accounts/:id/update_profile',
    { body: { name: is.upTo(100), picture: is.picture } },
    call => {
      const { name, picture } = call.body;
      // Without a new picture the old one stays. The file is stored inside the callback, so
      // nothing is stored for an account that the member may not configure.
      return configure(call, account => ({ name, picture: picture ? storeFile(call.db, picture) : account.picture }));
    },
  ),

  route.workspace(
    'PUT /api/v1/accounts/pinterest/:id/default_board',
    { body: { board_id: is.nullable(is.id) } },
    call =>
      configure({ ...call, params: { ...call.params, provider: 'pinterest' } }, ({ albums = [] }) => ({
        default_board: call.body.board_id ? find(albums, call.body.board_id, 'Board').id : undefined,
      })),
  ),

  route.workspace('PUT /api/v1/accounts/:provider/:id/default_admin', { body: { admin_id: is.id } }, call =>
    configure(call, ({ admins = [] }) => {
      const chosen = find(admins, call.body.admin_id, 'Author');
      // Rebuilds the whole list so that the former default loses its mark: choosing B out of A and
      // B gives false and true. Identity works as the test because chosen comes out of this same
      // list.
      return { admins: admins.map(admin => ({ ...admin, default: admin === chosen })) };
    }),
  ),

  route.workspace(
    'PUT /api/v1/accounts/facebook/:id/default_location',
    { body: { location: is.nullable(is.whole({ name: is.filled })) } },
    call =>
      configure(call, ({ provider }) =>
        provider === 'facebook' || provider === 'instagram' ? call.body : refuse(404, 'Account not found.'),
      ),
  ),

  route.workspace(
    'POST /api/v1/workspaces/:workspaceId/accounts/:id/copy_settings',
    { body: { accounts: is.where(is.list(is.id), ids => ids.length > 0, "can't be blank") } },
    call => {
      const { auto_sync_posts, sync_media } = findOwnAccount(call);
      // Finds the targets before the first one is written, so a single id that is unknown or not
      // configurable stops the request with nothing changed. The new params carry no provider, so
      // a target may be of another network than the source.
      const targets = call.body.accounts.map(id => findOwnAccount({ ...call, params: { id: String(id) } }));
      for (const target of targets) Object.assign(target, { auto_sync_posts, sync_media });
    },
  ),

  // The header names the workspace that the account leaves, the path the one it goes to.
  route.workspace(
    'PUT /api/v1/workspaces/:targetId/move_social_account/:id',
    { body: { account_id: is.id, workspace_id: is.id } },
    call => {
      const { db, user, workspace, params, body } = call;
      const account = findOwnAccount(call);
      const target = find(db.workspaces, params.targetId, 'Workspace');
      const memberThere = memberOf(target, user);
      // Someone who does not belong to the target has no member row there, which counts as lacking
      // the right.
      demand(memberThere && manages(memberThere));
      if (body.account_id !== account.id || body.workspace_id !== target.id) refuse(422, 'Path and body disagree.');
      // Has to stand before takeOut: a move within one workspace would strip the posts of their
      // labels and the members of their access.
      if (target === workspace) refuse(422, 'The account is already in this workspace.');
      // Labels belong to the workspace and stay behind.
      target.posts.push(...takeOut(workspace, account).map(post => ({ ...post, labels: [] })));
      target.accounts.push(account);
      // The access entries were deleted with the removal, so an admin who moves the account gets a
      // new one with default rights in the target.
      if (memberThere?.role === 'admin') memberThere.access.set(account.id, withDefaults({}));
    },
  ),

  route.workspace('DELETE /api/v1/workspaces/:workspaceId/accounts/:id/delete_scheduled', {}, call => {
    const { id } = findOwnAccount(call);
    const { workspace } = call;
    // A post goes only if both hold, that it belongs to this account and that it counts as
    // scheduled.
    workspace.posts = workspace.posts.filter(post => post.account_id !== id || !isIn('scheduled', post));
  }),

  route.workspace('GET /api/v1/workspaces/:workspaceId/accounts/:id/members', {}, call => {
    // Reaching the account is enough to read who has access, while the change below demands a
    // managing member.
    const { id } = findAccount(call);
    const members = besideOwner(call.workspace).filter(({ access }) => access.has(id));
    return { members: members.map((one): MemberAccess => ({ ...showMemberUser(one), ...one.access.get(id) })) };
  }),

  route.workspace(
    'PUT /api/v1/workspaces/:workspaceId/accounts/:id',
    { body: { account: is.record({ id: is.id, members: is.list(is.record({ id: is.id, ...accountRights })) }) } },
    call => {
      const { workspace, member, body } = call;
      const account = findAccount(call);
      demand(manages(member));
      if (body.account.id !== account.id) refuse(422, 'Path and body disagree.');
      // Resolves the members before any access is deleted, so an unknown id leaves the old rights
      // in place.
      const given = body.account.members.map(({ id, ...rights }) => ({ to: findMember(workspace, id), rights }));
      // The body replaces the former access as a whole: if A and B had it and the list names just
      // B, A ends up without.
      for (const { access } of workspace.members) access.delete(account.id);
      for (const { to, rights } of given) to.access.set(account.id, withDefaults(rights));
    },
  ),
];
