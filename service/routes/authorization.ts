// The way through a network's authorization page: asking for it, the page itself, and what the network then offers.
import { appLink, authorizationPage, html, page } from '../http/html';
import { is } from '../http/is';
import { refuse, Reply } from '../http/reply';
import { route } from '../http/route';
import { offeredKinds, offerOf, type OfferedKind } from '../seed/offers';
import { authorizationsOf, beginAuthorization, demandRightToAdd, offeredTo, redeem } from '../state/connections';
import { findAccount } from './accounts';

const pageTitles: Record<(typeof offeredKinds)[OfferedKind]['network'], string> = {
  facebook: 'Facebook',
  google: 'Google',
  instagram: 'Instagram',
  linkedin: 'LinkedIn',
  mastodon: 'Mastodon',
  pinterest: 'Pinterest',
  threads: 'Threads',
  tiktok: 'TikTok',
  twitter: 'X',
  wordpress_oauth: 'WordPress',
  youtube: 'YouTube',
};

/** A connected account may have a type under which nothing is offered. */
const otherNames: Partial<Record<string, OfferedKind>> = {
  pin_business: 'pinterest',
  pin_personal: 'pinterest',
  wordpress_oauth: 'wordpress',
};
const offeredKind = is.oneOf(Object.keys(offeredKinds) as OfferedKind[]);

const wrapsItsList = ['facebook', 'google', 'linkedin'];

export const authorizationRoutes = [
  route.workspace(
    'GET /api/v1/accounts/connect/:network',
    {
      query: {
        type: is.filled,
        reauthorize: is.oneOf(['true', 'false']),
        account_id: is.optional(is.id),
        username: is.optional(is.text),
      },
    },
    ({ db, user, workspace, member, params, query }) => {
      const kind = offeredKind(otherNames[query.type] ?? query.type, 'type');
      const network = params.network === 'wordpress_basic' ? 'wordpress_oauth' : params.network;
      if (offeredKinds[kind].network !== network) refuse(422, 'This network has no such accounts.');
      if (query.reauthorize === 'false') {
        demandRightToAdd(member);
        return { url: beginAuthorization(db, { kind, user }) };
      }
      const { id } = findAccount({ workspace, member, params: { id: String(query.account_id) } });
      return { url: beginAuthorization(db, { kind, user, accountId: id, username: query.username }) };
    },
  ),

  route.workspace(
    'GET /api/v1/accounts/mastodon/application',
    { query: { server_domain: is.filled, account_id: is.optional(is.id) } },
    ({ db, user, workspace, member, query }) => {
      const server =
        /^(?:https?:\/\/)?([\w-]+(?:\.[\w-]+)+)\/?$/.exec(query.server_domain.trim())?.[1] ??
        refuse(422, 'No Mastodon server answers at this address.');
      const accountId = query.account_id;
      if (accountId === undefined) demandRightToAdd(member);
      else findAccount({ workspace, member, params: { id: String(accountId), provider: 'mastodon' } });
      return { login_url: beginAuthorization(db, { kind: 'mastodon', user, accountId, server }) };
    },
  ),

  // A WordPress site sends the user here; the app has no part in it until the link arrives.
  route.open(
    'GET /authorize/wordpress',
    {},
    ({ db }) => new Reply(302, undefined, { location: beginAuthorization(db, { kind: 'wordpress' }) }),
  ),

  route.open('GET /authorize/:state', {}, ({ db, params: { state } }) => {
    const authorization = authorizationsOf(db).get(state);
    if (!authorization) return page('This page has expired', html`<p>Close it and start again in the app.</p>`);

    const { kind, accountId, server } = authorization;
    const linkWith = (code: string) =>
      accountId === undefined
        ? appLink('connect', { type: kind, code, scope: 'publish', state, follow: 'true' })
        : appLink('reconnect', {
            account_id: String(accountId),
            code,
            scope: 'publish',
            state,
            instagram_api: String(kind === 'instagram'),
          });
    return authorizationPage(`Let Kavori post on ${server ?? pageTitles[offeredKinds[kind].network]}?`, [
      { label: 'Allow', link: linkWith(authorization.code) },
      { label: 'Refuse', link: linkWith('') },
    ]);
  }),

  route.workspace(
    'GET /api/v1/accounts/:network',
    { query: { type: offeredKind, code: is.optional(is.text), state: is.optional(is.text) } },
    ({ db, user, workspace, member, params, query }) => {
      demandRightToAdd(member);
      const { kind, accountId, server } = redeem(db, user, query);
      const through = offeredKinds[kind].network;
      if (kind !== query.type || through !== params.network || accountId !== undefined) {
        refuse(422, 'The authorization was given for something else.');
      }
      const accounts = offerOf(db, workspace, kind);
      for (const account of accounts.flatMap(entry => entry.accounts ?? entry)) {
        offeredTo(user).set(account.token ?? account.access_token ?? '', { ...account, through, server });
      }
      return wrapsItsList.includes(params.network) ? { accounts } : accounts;
    },
  ),
];
