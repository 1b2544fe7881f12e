import type { Account, AccountType, Community, Mention, Network, Place, TikTokPrivacy } from './account';
import type { Id, IsoDateTime } from './common';
import type { Media } from './media';
import type { AutoDelete, AutoShare, FollowUpComment } from './submission';
import type { Approver, Person } from './workspace';

export type PostState =
  | 'scheduled'
  | 'approved'
  | 'scheduled_locked'
  | 'scheduled_approved'
  | 'scheduled_reauth'
  | 'scheduled_pending'
  | 'scheduled_declined'
  | 'published'
  | 'published_deleted'
  | 'published_hidden'
  | 'failed'
  | 'draft'
  | 'draft_private'
  | 'draft_public'
  | 'draft_dated'
  | 'draft_undated'
  | 'recurring'
  | 'recycling'
  | 'recycling_active'
  | 'recycling_locked'
  | 'recycling_pending'
  | 'recycling_declined'
  | 'recycling_reauth'
  | 'recycling_failed'
  | 'recycling_paused'
  | 'recycling_expired';

export type PostType = 'status' | 'photo' | 'video' | 'link' | 'gif' | 'article' | 'carousel' | 'poll';

/** A network's own format of a post. */
export type PostKind =
  | 'post'
  | 'reel'
  | 'story'
  | 'long_post'
  | 'automatic_long_post'
  | 'document'
  | 'video'
  | 'short'
  | 'update'
  | 'photo'
  | 'event'
  | 'offer';

export interface Recurring {
  repeat: 'daily' | 'weekly' | 'monthly' | 'yearly';
  repeat_rate: number;
  /** 0 is Monday. */
  days_of_week: number[];
  /** Also carries the time of day. */
  start_date: IsoDateTime;
  end_date: IsoDateTime;
}

/** A missing option is off. */
export interface Recycling {
  gap: number | string;
  gap_freq: 'Week' | 'Month' | 'Year';
  /** Only on days without scheduled posts. */
  solo?: boolean;
  start_date?: IsoDateTime;
  expire_count?: number | string;
  expire_date?: IsoDateTime;
  /** The label of the timeslots to use. */
  label?: string;
}

/** A recurring or recycling post keeps its schedule here too. */
export interface PostDetails extends Partial<Recurring>, Partial<Recycling> {
  type?: PostKind | null;
  /** The user publishes by hand when reminded. */
  reminder?: boolean;

  // Facebook
  text_format_preset_id?: string | null;
  sponsor?: (Mention & { boost: boolean }) | null;

  // Instagram reels
  /** Missing counts as true. */
  feed?: boolean;
  audio?: string;

  // X
  community?: (Community & { share_with_followers?: boolean }) | null;

  // Mastodon and Bluesky
  language?: string;

  // Google events and offers
  title?: string;
  start?: IsoDateTime;
  end?: IsoDateTime;
  coupon?: string;
  terms?: string;

  // TikTok
  privacy?: TikTokPrivacy;
  comment?: boolean;
  duet?: boolean;
  stitch?: boolean;
  hasDiscloseVideoContent?: boolean;
  promotional?: boolean;
  paid?: boolean;
  auto_add_music?: boolean;

  // Analysed posts of other people's accounts
  provider?: Network;
  account?: { id: Id; name: string; picture: string };
}

export interface PostLink {
  url: string;
  /** The address as it stood in the text. */
  original_url?: string;
  title?: string;
  description?: string;
  provider_display?: string;
  images?: string[];
  /** An index into `images`. */
  default_image?: number;
  /** The service could not read the page. */
  type?: 'error';
  /** Mastodon. */
  account_posted?: Id;

  // The preview as the service first gave it. Some networks take no edited one.
  original_title?: string;
  original_description?: string;
  original_images?: string[];
  original_default_image?: number;
}

/** What the user writes, once for each network. */
export interface ContentFields {
  type: PostType;
  text?: string;
  title?: string;
  /** Where the post leads: Instagram's link in bio, a pin's target, the button of a Google post. */
  url?: string;
  details: PostDetails;
  media?: Media[];
  link?: PostLink;
  /** The cards of a carousel. */
  sublinks?: PostLink[];
  /** The question of a LinkedIn poll; elsewhere the text asks it. */
  question?: string;
  /** The answers of a poll. */
  options?: string[];
  /** The days that a poll runs. */
  duration?: number | string;
}

/** What the user chooses for each account. */
export interface AccountOptions {
  location?: Place | null;
  /** An album or a board. For Google: whether the media also go to the photos of the business. */
  album_id?: Id | boolean;
  share?: AutoShare;
  delete?: AutoDelete;
  /** The follow-up comments, not those that people have written. */
  comments?: FollowUpComment[];
}

/**
 * A saved post. What users decide belongs in `ContentFields` or `AccountOptions`: the compiler then names every place
 * that has to pass it on.
 */
export interface Post extends ContentFields, AccountOptions {
  id: number;
  /** A draft idea has no account. */
  account_id?: number;
  account_type?: AccountType;
  /** Only in the app: the record of `account_id`, joined in for the screens. */
  account?: Account;
  user: Person;
  state: PostState;
  /** Shown when there is no text. */
  excerpt?: string;
  /** The picture of an article. */
  featured_media?: { path: string };
  labels?: Label[];
  scheduled_at?: IsoDateTime;
  /** Empty until the post is on its network. */
  post_link?: string;
  /** Set on the runs of a recycling post, coming and past ones. */
  recycling?: boolean;
  /** Only in the app: no post yet, but a coming run of the recycling post that has the same `id`. */
  isComingRun?: true;
  /** "sync": taken over from the network, not made through the service. */
  source?: string;
  approval_needed_by?: Approver[];
  approved_by?: Approver[];
  /** Why publishing failed. */
  error?: string;
}

export interface PostFailure {
  account_id: number;
  account_name?: string;
  provider: Network;
  message: string;
}

export interface Label {
  id: number;
  name: string;
  color: string;
}

/** A label that the user has just typed has no id yet. */
export type ChosenLabel = Pick<Label, 'name' | 'color'> & { id?: Id };

export interface Note {
  id: number;
  user_id: number;
  text: string;
  created_at: IsoDateTime;
  read?: boolean;
  edited?: boolean;
  automatic_text?: string;
  reason?: 'approved' | 'changed' | 'declined';
}

export interface PostsPage {
  posts: Post[];
  /** The number of posts on all pages. Missing if the list has no pages. */
  total?: number;
}

/** A comment on a published post, or a reply to one. */
export interface PostComment {
  id: Id;
  account: { id: Id; name: string; picture: string; provider: Network };
  text: string;
  media?: Media | null;
  created_at: IsoDateTime;
  edited?: boolean;
  can_delete?: boolean;
  /** Its address on the network. */
  url?: string;
  /** The network's own reference, sent back with a reply. */
  uri?: string;
}
