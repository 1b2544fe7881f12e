import type { Network } from './account';
import type { IsoDateTime } from './common';
import type { Media } from './media';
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

export interface PostDetails {
  /** The network's own kind of post: "reel", "story", "short" and the like. */
  type?: string;
  reminder?: boolean;
  text_format_preset_id?: string;
}

export interface PostLink {
  url: string;
  title?: string;
  description?: string;
  images: string[];
  default_image: number;
}

export interface Post {
  id: number;
  account_id: number;
  user: Person;
  state: PostState;
  type: PostType;
  text?: string;
  title?: string;
  details: PostDetails;
  media?: Media[];
  link?: PostLink;
  /** The cards of a carousel. */
  sublinks?: { images: string[] }[];
  /** The picture of an article. */
  featured_media?: { path: string };
  /** The answers of a poll. */
  options?: string[];
  duration?: number | string;
  labels?: Label[];
  scheduled_at?: IsoDateTime;
  /** Empty while publishing is under way. */
  post_link?: string;
  recycling?: boolean;
  approval_needed_by?: Approver[];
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
