// What the played networks offer once the user has allowed access.
import type { AccountType, ConnectableAccount, Network } from '@/foundation/records';

import { pictureUrl } from '../pictures';
import type { Db, WorkspaceRow } from '../state/db';
import { randomToken } from '../state/sessions';
import { randomFrom } from './random';

/** The kinds of account that are connected through an authorization page: whose page that is, and what it offers. */
export const offeredKinds = {
  fb_profile: { network: 'facebook', names: ['Maya at Work'] },
  fb_page: { network: 'facebook', names: ['Fjord Cabins', 'Polar Night Festival Tromsø and the Lyngen Alps 🌌'] },
  fb_group: { network: 'facebook', names: ['Hut to Hut', 'Van Life North', 'Aurora Watchers'] },
  fb_location: { network: 'facebook', names: ['Northlight Bergen', 'Northlight Reykjavík'] },
  ig_business: { network: 'facebook', names: ['fjord.cabins'] },
  instagram: { network: 'instagram', names: ['maya.climbs'] },
  in_profile: { network: 'linkedin', names: ['Maya Lindqvist-Berg'] },
  in_page: { network: 'linkedin', names: ['Fjord Cabins AS', 'Northlight Careers'] },
  twitter: { network: 'twitter', names: ['Northlight Deals'] },
  pinterest: { network: 'pinterest', names: ['Cabin Interiors'] },
  youtube: { network: 'youtube', names: ['Northlight Shorts'] },
  tiktok: { network: 'tiktok', names: ['fjord.clips'] },
  google: { network: 'google', names: ['Northlight Store Hamburg', 'Northlight Store München'] },
  mastodon: { network: 'mastodon', names: ['Maya on the Trail'] },
  threads: { network: 'threads', names: ['fjord.notes'] },
  wordpress: { network: 'wordpress_oauth', names: ['Cabin Diaries'] },
} satisfies Partial<Record<AccountType, { network: Network; names: string[] }>>;

export type OfferedKind = keyof typeof offeredKinds;

/** Gives the same id for the same name each time. It is a number, as some networks send it. */
export const socialIdOf = (name: string) => randomFrom(name).below(1e12);

/** Offers first an account of this kind that the workspace already has, then new ones. */
export function offerOf(db: Db, workspace: WorkspaceRow, kind: OfferedKind): ConnectableAccount[] {
  const { network, names } = offeredKinds[kind];
  const boxed = (url: string) => ({ data: { url } });

  function entry(type: AccountType, name: string, social_id: string | number = socialIdOf(name)): ConnectableAccount {
    const picture = pictureUrl(db, type.endsWith('profile') ? 'person' : 'emblem', name);
    return {
      social_id,
      name,
      type,
      picture: type.startsWith('fb_') ? boxed(picture) : picture,
      [type === 'threads' || type === 'instagram' ? 'token' : 'access_token']: randomToken(),
      ...(type === 'instagram' && { instagram_api: true }),
      ...(network === 'facebook' &&
        type !== 'fb_profile' && { user: { picture: boxed(pictureUrl(db, 'person', 'Maya Lindqvist')) } }),
    };
  }

  const known = workspace.accounts.filter(({ type, name }) => type === kind && !names.includes(name)).slice(0, 1);
  const accounts = [
    ...known.map(({ name, social_id }) => entry(kind, name, social_id)),
    ...names.map(name => entry(kind === 'pinterest' ? 'pin_business' : kind, name)),
  ];
  const nested = accounts.map(account => ({ ...account, provider: network }));

  if (kind === 'google') return [{ ...entry('google', 'maya@example.com'), accounts: nested }];
  if (kind === 'fb_location') return [{ ...entry('fb_page', 'Northlight Travel'), accounts: nested }];
  if (kind !== 'fb_group') return accounts;

  // The page runs only one of the groups, and the last group lacks our app.
  const groups = nested.map((group, index) => ({ ...group, installed: index < nested.length - 1 }));
  return [
    { ...entry('fb_profile', 'Maya Lindqvist'), accounts: groups },
    { ...entry('fb_page', 'Northlight Travel'), accounts: groups.filter(({ name }) => name === names[0]) },
  ];
}
