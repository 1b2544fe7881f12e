import type { Id, IsoDateTime } from './common';

export type Network =
  | 'facebook'
  | 'twitter'
  | 'linkedin'
  | 'pinterest'
  | 'google'
  | 'instagram'
  | 'youtube'
  | 'wordpress_basic'
  | 'wordpress_oauth'
  | 'tiktok'
  | 'telegram'
  | 'mastodon'
  | 'threads'
  | 'bluesky';

/** A network, or "default" for the version of a post that all networks share. */
export type Provider = Network | 'default';

/** Most networks have one type of account, which is named after them. */
export type AccountType =
  | Exclude<Network, 'facebook' | 'wordpress_basic'>
  | 'fb_page'
  | 'fb_location'
  | 'fb_group'
  | 'fb_event'
  | 'fb_profile'
  | 'in_profile'
  | 'in_page'
  | 'ig_business'
  | 'pin_business'
  | 'pin_personal'
  | 'wordpress';

export interface Account {
  id: number;
  social_id: string;
  name: string;
  username?: string;
  picture: string | null;
  provider: Network;
  type: AccountType;
  /** The id of the user who connected it. */
  added_by?: number;
  /** Threads: until the account is reauthorized, its user is reminded to post by hand. */
  threads_reminder?: boolean;
  locked?: boolean;
  /** Without access the account cannot be posted to until it is reauthorized. */
  permissions: { can_access: boolean; approval_needed?: boolean };
  /** The user, a client, may approve its posts. */
  post_approval?: boolean;
  /** The name of a badge picture. */
  verified?: string;
  /** Instagram, connected without Facebook. */
  instagram_api?: boolean;
  /** X: signatures and long posts. */
  premium?: boolean;
  /** Mastodon: the text limit of its server. */
  characters?: number;
  /** Mastodon: the domain of its server. */
  server?: string;
  language?: string;
  /** Texts that the account has stored. Its posts insert them as "{{name}}". */
  shortcodes?: { name: string }[];
  /** TikTok: what its posts may choose. */
  creator_info?: CreatorInfo;
  /** Instagram: has a page for the links of its posts. */
  link_in_bio?: boolean;
  /** Facebook: may publish branded content. */
  sponsored_content?: boolean;
  /** The defaults of a new post: this field and the three below. */
  signature?: Id;
  watermark?: { id: Id };
  album_id?: Id;
  add_to_google_photos?: boolean | 'true';
  albums?: Album[];
  default_board?: Id;
  admins?: AccountAdmin[];
  location?: Place | null;
  auto_sync_posts?: boolean;
  sync_media?: boolean;
  sync_non_admin_posts?: boolean;
  last_posts_sync?: IsoDateTime;
  posts_sync_in_queue?: boolean;
}

export type TikTokPrivacy = 'PUBLIC_TO_EVERYONE' | 'FOLLOWER_OF_CREATOR' | 'MUTUAL_FOLLOW_FRIENDS' | 'SELF_ONLY';

export interface CreatorInfo {
  privacy_level_options: TikTokPrivacy[];
  comment_disabled: boolean;
  duet_disabled: boolean;
  stitch_disabled: boolean;
}

/** A Facebook album or a Pinterest board. */
export interface Album {
  id: Id;
  name: string;
}

export interface AccountSignatures {
  account_id: number;
  signatures: { id: Id; label: string; text?: string }[];
}

export interface AccountMediaOptions {
  /** The account's id. */
  id: number;
  watermarks: { id: Id; name: string }[];
  albums: Album[];
}

/** Somebody in whose name an account can post. */
interface AccountAdmin {
  id: Id;
  name: string;
  default?: boolean;
  type?: AccountType;
}

export interface Place {
  id?: Id;
  name: string;
  verified?: boolean;
  info?: string;
}

/** Somebody on a network, as the search for mentions and tags finds them. */
export interface Mention {
  /** The handle on X, Instagram, Mastodon and Threads. */
  id: string;
  name: string;
  username?: string;
  picture?: string;
  /** The name of a badge picture. */
  verified?: string;
}

/** A community on X. */
export interface Community {
  id?: Id;
  name: string;
  info?: string;
}

/** What an Instagram shop offers for tagging. */
export interface ProductCatalog {
  catalog_name: string;
  products: { product_id: Id; product_name: string }[];
}

/** The labels of an account's timeslots, "" for slots without one. An account without timeslots has an empty list. */
export interface TimeslotLabels {
  account_id: number;
  labels: string[];
}

export interface AccountGroup {
  id: number;
  name: string;
  accounts: Id[];
  delay: { duration: number; unit: string };
}

/** An account that a network offers for connecting, once the user has agreed on its page. */
export interface ConnectableAccount {
  social_id: Id;
  name: string;
  type: AccountType;
  /** The service sends it only for the entries of `accounts`. The app adds it to the others. */
  provider?: Network;
  /** Facebook sends a record, other networks the address alone. */
  picture: string | { data: { url: string } };
  access_token?: string;
  /** In place of `access_token` for Threads and for Instagram without Facebook. */
  token?: string;
  instagram_api?: boolean;
  user?: { picture: { data: { url: string } } };
  /** The groups or locations that this page or user runs. */
  accounts?: ConnectableAccount[];
  cover?: { source: string };
  installed?: boolean;
}
