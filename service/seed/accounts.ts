import type { Account, AccountType, CreatorInfo, Network } from '@/foundation/records';

import { pictureUrl } from '../pictures';
import type { Db, WorkspaceRow } from '../state/db';
import { day, iso } from '../state/time';

const creator_info: CreatorInfo = {
  privacy_level_options: ['PUBLIC_TO_EVERYONE', 'SELF_ONLY'],
  comment_disabled: false,
  duet_disabled: true,
  stitch_disabled: false,
};

export type AccountPlan = [provider: Network, type: AccountType, name: string, more?: Partial<Account>];

/** Every network, and every oddity that an account can have. */
export function allKindsOfAccounts(db: Db): AccountPlan[] {
  const named = (...names: string[]) => names.map(name => ({ id: db.nextId(), name }));
  const authors = () => named('Maya Lindqvist', 'Jonas Becker').map((one, index) => ({ ...one, default: index === 0 }));
  const boards = named('Mountain huts', 'Nordic summer', 'Packing lists');
  const portrait = { picture: pictureUrl(db, 'person', 'Maya Lindqvist') };
  const location = { id: '110774245616525', name: 'Berlin, Germany', verified: true, info: 'City' };
  const pageAdmin = { id: db.nextId(), name: 'Northlight Travel', default: true, type: 'fb_page' as const };
  return [
    [
      'facebook',
      'fb_page',
      'Northlight Travel',
      { verified: 'verified', sponsored_content: true, location, albums: named('Summer', 'Team') },
    ],
    ['instagram', 'ig_business', 'northlight.travel', { verified: 'verified', link_in_bio: true }],
    ['twitter', 'twitter', 'Northlight ✈️', { username: 'northlight', premium: true, verified: 'verified_business' }],
    ['linkedin', 'in_page', 'Northlight Travel GmbH'],
    ['pinterest', 'pinterest', 'Northlight Ideas', { albums: boards, default_board: boards[0]?.id }],
    ['google', 'google', 'Northlight Store Berlin-Mitte'],
    ['youtube', 'youtube', 'Northlight Films'],
    ['tiktok', 'tiktok', 'northlight.clips', { creator_info }],
    ['threads', 'threads', 'northlight.daily'],
    ['bluesky', 'bluesky', 'northlight.example.com', { language: 'en' }],
    ['mastodon', 'mastodon', 'Northlight Fediverse', { server: 'social.example.com', characters: 500, language: 'en' }],
    ['telegram', 'telegram', 'Северное сияние · Deals', { picture: null }],
    ['wordpress_basic', 'wordpress', 'The Northlight Journal', { admins: authors() }],
    ['wordpress_oauth', 'wordpress_oauth', 'Trail Notes', { admins: authors() }],
    ['linkedin', 'in_profile', 'Maya Lindqvist', portrait],
    ['facebook', 'fb_profile', 'Maya L.', portrait],
    [
      'facebook',
      'fb_group',
      'Slow Travellers of Scandinavia, the Baltics and the Far North 🏔️',
      { admins: [pageAdmin] },
    ],
    ['facebook', 'fb_location', 'Northlight Tromsø', { picture: `${db.origin}/files/gone.png` }],
    ['instagram', 'instagram', 'maya.outside', { instagram_api: true, ...portrait }],
    ['twitter', 'twitter', 'Northlight Support', { permissions: { can_access: false } }],
    ['instagram', 'ig_business', 'northlight.archive', { locked: true }],
  ];
}

/** These have no posts yet, and none of the extras that the first account of each network has. */
export const newlyConnectedAccounts: AccountPlan[] = [
  ['facebook', 'fb_page', 'Northlight Outfitters'],
  ['instagram', 'ig_business', 'northlight.gear'],
  ['twitter', 'twitter', 'Maya on the road', { username: 'maya_on_the_road' }],
];

export const commonAccounts = (name: string, handle: string): AccountPlan[] => [
  ['facebook', 'fb_page', name],
  ['instagram', 'ig_business', handle],
  ['google', 'google', `${name} · Maps`],
];

/** All accounts have the first shortcode. The others show whether only those of the selected accounts are offered. */
function shortcodesOf(provider: Network) {
  const more: Partial<Record<Network, string[]>> = {
    facebook: ['phone', 'opening_hours', 'promo'],
    instagram: ['promo'],
    twitter: ['promo', 'support'],
    google: ['phone', 'opening_hours', 'address'],
  };
  return ['website', ...(more[provider] ?? [])].map(name => ({ name }));
}

export function seedAccounts(db: Db, workspace: WorkspaceRow, plans: AccountPlan[]) {
  const accounts = plans.map(([provider, type, name, more]): Account => {
    const id = db.nextId();
    return {
      id,
      social_id: `1784${id}0529`,
      name,
      picture: pictureUrl(db, 'emblem', name),
      provider,
      type,
      added_by: workspace.owner.id,
      locked: false,
      permissions: { can_access: true },
      shortcodes: shortcodesOf(provider),
      auto_sync_posts: true,
      sync_media: false,
      last_posts_sync: iso(db.now() - 2 * day),
      posts_sync_in_queue: false,
      ...more,
    };
  });
  workspace.accounts.push(...accounts);
}
