import type { Network } from './account';
import type { Id, IsoDate, IsoDateTime } from './common';
import type { Media } from './media';
import type { PostLink, PostType } from './post';
import type { Person } from './workspace';

export interface MetricTooltip {
  /** May hold "<br>". */
  text: string;
  link?: string;
}

export interface Metric {
  /** Null: the metric does not apply. Rates are in per cent. */
  value: number | null;
  tooltip?: MetricTooltip;
}

export interface ChartDefinition {
  /** The key of its metric. */
  id: string;
  group_id: 'growth' | 'insights' | 'demographics';
  tooltip?: MetricTooltip;
  /** A second metric that the same card can switch to. */
  swap?: { id: string; tooltip?: MetricTooltip };
}

export interface ChartPoint {
  date: IsoDate;
  value: number;
  total_value: number;
  /** Only for followers: how many there were on that day. */
  last_value?: number;
}

export interface AgeFigures {
  /** One entry for each age group, with its values in the order women, men, unspecified. */
  data: { label: string; values: { value: number }[] }[];
  men?: number;
  women?: number;
  unspecified?: number;
}

export interface PlaceFigure {
  label: string;
  /** Written out by the service: "12%", "1,234". */
  value: string;
}

/** The keys of both maps are metrics. */
export interface ChartData {
  current: Record<string, ChartPoint[] | AgeFigures | PlaceFigure[]>;
  /** The growth against the period before, in per cent. */
  previous?: Record<string, number | string | { percentage: number }>;
}

/** 24 hourly scores for each weekday. Without data the service sends an empty list. */
export type BestTimes = Record<string, number[]> | [];

/** What every post with figures has, be it the user's, a competitor's or a trending one. */
export interface MeasuredPost {
  id: Id;
  account_type: string;
  type: PostType;
  text?: string;
  /** Shown where the text is empty. */
  excerpt?: string;
  media?: Media[];
  link?: PostLink;
  details?: { type?: string; provider?: Network; account?: { id: Id; name: string; picture: string } };
  post_link?: string;
  analytics: Record<string, Metric | null>;
}

export interface PostInsight extends MeasuredPost {
  /** One of the workspace's accounts, or a competitor. */
  account_id: number;
  user?: Person;
  scheduled_at: IsoDateTime;
}

export interface PostInsightsPage {
  posts: PostInsight[];
  total: number;
}

export interface HashtagInsight {
  hashtag: string;
  reach?: number | null;
  /** In place of `reach`, on networks that do not count it. */
  views?: number | null;
  likes?: number;
  comments?: number;
  shares?: number;
  posts?: number;
  engagement?: number;
  video_views?: number;
  hashtag_score?: number;
  engagement_rate?: number;
  click_through_rate?: number;
  reach_rate?: number;
  view_rate?: number;
  recent_posts?: { media?: Media[] }[];
}

export interface HashtagPage {
  records: HashtagInsight[];
  total: number;
}

export interface CompetitorAccount {
  id: number;
  name: string;
  picture: string;
  provider: Network;
  /** The user's own page, listed for comparison. */
  my_account?: boolean;
  /** Its figures are still being gathered. */
  competitor_sync_in_queue?: boolean;
}

export interface Competitor {
  id: Id;
  account_id: number;
  account: CompetitorAccount;
  followers?: number;
  followers_growth?: number;
  posts_count?: number;
  engagement?: number;
  photos_count?: number;
  videos_count?: number;
  links_count?: number;
}

export interface CompetitorsPage {
  insights: Competitor[];
  total: number;
}

/** A page that a search has found on a network. To add it, send the whole record back: it has more fields. */
export interface FoundPage {
  /** Its id on the network. */
  id: Id;
  name: string;
  picture: string;
  provider: Network;
  /** The name of a badge's image. */
  verified?: string;
}

export interface MemberFigures {
  user: { name: string; picture: string };
  account_ids: number[];
  posts: number;
  reach: number | null;
  engagements: number | null;
}
