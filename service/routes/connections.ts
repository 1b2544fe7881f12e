// Adding accounts, from an offer or from what the user has typed, and reauthorizing them.
import type { Account, Network } from '@/foundation/records';

import { is, type Checked } from '../http/is';
import { refuse } from '../http/reply';
import { route } from '../http/route';
import { pictureUrl } from '../pictures';
import { offeredKinds, socialIdOf } from '../seed/offers';
import { connect, offeredTo, redeem } from '../state/connections';
import type { Db, MemberRow, UserRow, WorkspaceRow } from '../state/db';
import { storeFile } from '../state/files';
import { findAccount } from './accounts';

interface Call {
  db: Db;
  user: UserRow;
  workspace: WorkspaceRow;
  member: MemberRow;
}

const anyAccount = { body: { account: is.whole({}) } };

/** Any well-formed name will do, except that the bot is missing from those that begin with "private". */
function telegramChannel(account: unknown) {
  const { identifier } = is.record({ identifier: is.filled })(account, 'account');
  const name = /^(?:@|(?:https:\/\/)?t\.me\/\+?)?(\w{5,})$/.exec(identifier.trim())?.[1];
  if (!name) refuse(422, 'No channel or group has this name.');
  if (name.startsWith('private')) refuse(422, 'The bot is not an admin of this channel or group.');
  return name;
}

/** Any handle with a dot will do, with any password in the form "xxxx-xxxx-xxxx-xxxx". */
function blueskyHandle(fields: unknown) {
  const { username, passCode } = is.record({ username: is.filled, passCode: is.text })(fields, 'account');
  const isKnown = /^[\w-]+(\.[\w-]+)+$/.test(username) && /^\w{4}(-\w{4}){3}$/.test(passCode);
  return isKnown ? username : refuse(422, 'Invalid username or app password.');
}

function addOffered(call: Call, network: string, account: unknown) {
  const { token, social_id, provider, picture, admins } = is.record({
    token: is.filled,
    social_id: String,
    provider: is.filled,
    picture: is.filled,
    user: is.optional(is.record({ picture: is.filled })),
    admins: is.optional(
      is.list(is.record({ id: String, name: is.filled, default: is.flag, type: is.oneOf(['fb_page', 'fb_profile']) })),
    ),
  })(account, 'account');

  const offered = offeredTo(call.user).get(token);
  if (!offered || String(offered.social_id) !== social_id) refuse(422, 'The network has not offered this account.');
  const { name, type, instagram_api, server, installed, through } = offered;
  const home: Network = type === 'ig_business' ? 'instagram' : through;
  if (network !== through || provider !== home) refuse(422, 'This account belongs to another network.');
  if (type === 'fb_group' && !installed) refuse(422, 'Kavori is not installed in this group.');
  if (type === 'fb_group' && !admins?.some(admin => admin.default)) refuse(422, 'Choose who posts to this group.');

  return connect(call, { social_id, name, type, provider: home, picture, instagram_api, server, admins });
}

/** An account that the user has only named. */
const named = ({ db }: Call, name: string) => ({
  name,
  social_id: String(socialIdOf(name)),
  picture: pictureUrl(db, 'emblem', name),
});

const proof = {
  account: is.optional(is.whole({})),
  code: is.optional(is.text),
  state: is.optional(is.text),
  username: is.optional(is.text),
  passCode: is.optional(is.text),
};

/** Checks what was sent to reauthorize the account, and gives what changes with it. */
function proofOf({ db, user }: Call, account: Account, network: string, body: Checked<typeof proof>) {
  if (network === 'telegram') return { username: telegramChannel(body.account) };
  if (network === 'bluesky') return { username: blueskyHandle(body) };
  if (account.type === 'fb_group') return {};

  const { kind, accountId, username } = redeem(db, user, body);
  if (accountId !== account.id) refuse(422, 'The authorization was given for another account.');
  if (account.provider === 'threads') return { threads_reminder: false, username: username ?? account.username };
  if (account.provider !== 'instagram') return {};
  if (network !== offeredKinds[kind].network) refuse(422, 'The authorization was given by another network.');
  return { instagram_api: kind === 'instagram', type: kind };
}

export const connectionRoutes = [
  route.workspace('POST /api/v1/accounts/:network', anyAccount, call =>
    addOffered(call, call.params.network, call.body.account),
  ),

  route.workspace('POST /api/v1/accounts/telegram', anyAccount, call => {
    const username = telegramChannel(call.body.account);
    return connect(call, { ...named(call, username), username, provider: 'telegram', type: 'telegram' });
  }),

  route.workspace('POST /api/v1/accounts/bluesky', anyAccount, call => {
    const username = blueskyHandle(call.body.account);
    return connect(call, { ...named(call, username), username, provider: 'bluesky', type: 'bluesky' });
  }),

  route.workspace('POST /api/v1/accounts/facebook', anyAccount, call => {
    const { account } = call.body;
    if ('token' in account) return addOffered(call, 'facebook', account);
    const { url } = is.record({ url: is.filled, type: is.oneOf(['fb_group']) })(account, 'account');
    const name = /\/groups\/([\w.-]+)/.exec(url)?.[1] ?? refuse(422, 'This is not the link of a Facebook group.');
    return connect(call, { ...named(call, name), provider: 'facebook', type: 'fb_group' });
  }),

  route.workspace('POST /api/v1/accounts/threads', anyAccount, call => {
    const { account } = call.body;
    if ('token' in account) return addOffered(call, 'threads', account);
    const { name, social_id, picture } = is.record({
      name: is.upTo(100),
      social_id: is.matching(/^[\w.]+$/),
      picture: is.optional((value, field) => (typeof value === 'string' ? value : is.picture(value, field))),
    })(account, 'account');
    return connect(call, {
      name,
      social_id,
      picture: picture && typeof picture === 'object' ? storeFile(call.db, picture) : (picture ?? null),
      provider: 'threads',
      type: 'threads',
      threads_reminder: true,
    });
  }),

  // Any site will do, with any password of at least eight characters.
  route.workspace(
    'POST /api/v1/accounts/wordpress_basic',
    { body: { account: is.record({ wordpress_url: is.filled, username: is.filled, password: is.filled }) } },
    call => {
      const { wordpress_url, username, password } = call.body.account;
      const host =
        /^https?:\/\/([\w-]+(?:\.[\w-]+)+)/.exec(wordpress_url)?.[1] ??
        refuse(422, 'No WordPress site answers at this address.');
      if (password.length < 8) refuse(422, 'The site has refused this username or password.');
      const admins = [{ id: call.db.nextId(), name: username, default: true }];
      return connect(call, { ...named(call, host), admins, provider: 'wordpress_basic', type: 'wordpress' });
    },
  ),

  route.workspace('PUT /api/v1/accounts/:network/:id/reauthenticate', { body: proof }, call => {
    const { network } = call.params;
    const account = findAccount(call);
    const isThroughFacebook = account.provider === 'instagram' && network === 'facebook';
    if (network !== account.provider && !isThroughFacebook) refuse(404, 'Account not found.');
    Object.assign(account, proofOf(call, account, network, call.body), { permissions: { can_access: true } });
    for (const post of call.workspace.posts) {
      if (post.account_id === account.id && post.state === 'scheduled_reauth') post.state = 'scheduled';
    }
  }),
];
