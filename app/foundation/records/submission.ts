import type { Id, IsoDateTime } from './common';
import type { Media } from './media';
import type { AccountOptions, ChosenLabel, Post, PostFailure, Recurring, Recycling } from './post';
import type { Customizations } from './version';

/** The unit is "Minute", "Hour", "Day" or "Week", in either letter case. A duration of 0 is none. */
export interface Duration {
  duration: number;
  unit: string;
}

export interface AutoShare {
  /** Absent: sharing is off. */
  account_ids?: Id[];
  after: Duration;
  delay: Duration;
  text?: string;
}

export interface AutoDelete {
  delay: Duration;
  hide: boolean;
}

export interface FollowUpComment {
  text: string;
  /** An empty list stands for no medium. */
  media?: Media | [];
  /** The duration may be the text that was typed. Its whole part counts. */
  delay: { duration: number | string; unit: string };
  language: string;
}

/** What a submitted post says about one of its accounts. */
export interface AccountParams extends AccountOptions {
  id: Id;
  scheduled_at?: IsoDateTime;
  /** The labels of timeslots, "" for none. */
  labels?: string[];
  signature?: Id;
  watermark?: { id: Id };
}

export interface PostParams {
  /** The app's own: "post_" and a counter. */
  id: string;
  networks: Customizations;
  accounts?: AccountParams[];
  labels?: ChosenLabel[];
  /** The time between the posts of two accounts. */
  delay?: Duration;
  /** The posts take free timeslots. With `share_next`, they come before those that are already waiting. */
  auto?: true;
  share_next?: boolean;
  range?: { start_date: IsoDateTime | null; end_date: IsoDateTime | null };
  recurring?: Recurring;
  recycling?: Recycling;
}

export interface Bulk {
  state: 'scheduled' | 'recurring' | 'draft' | 'draft_private' | 'draft_public';
  /** Present when the post goes out at once. */
  url?: 'publish';
  posts: PostParams[];
}

/** What the job of a submission has made: one entry for each account when publishing, else the failures by post. */
export type SubmissionPayload =
  { post?: Post; failure?: PostFailure }[] | { failures?: Record<PostParams['id'], PostFailure[] | undefined> };

/** How the service would send a post to one account. */
export interface AccountPreview {
  link?: { customized?: boolean; reshare?: unknown };
  media?: Media[];
}

export interface HashtagSuggestion {
  value: string;
  /** Its grade: 0 and 1 poor, 2 good, 3 and 4 great. */
  color: number;
  /** How often it is used on X. */
  twitter?: number;
}
