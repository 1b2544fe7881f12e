import type { MeasuredPost } from './analytics';
import type { Id, IsoDateTime } from './common';

/** A result of the news search, or a stored article of an RSS feed. */
export interface Article {
  /** Stored articles only. */
  id?: Id;
  url?: string;
  title: string;
  images?: string[];
  published_at: IsoDateTime;
  /** The name of its source. */
  provider_display: string;
  /** Stored articles only: it has been shared into a post. */
  used?: boolean;
}

export interface NewsQuery {
  id: Id;
  name: string;
  keywords: string;
  date_from?: IsoDateTime;
  date_to?: IsoDateTime;
  domains: string[];
  exclude_domains: string[];
  language?: string;
  sort?: 'relevancy' | 'publishedAt' | 'popularity';
}

export interface RssFeed {
  id: Id;
  name: string;
  url: string;
  include_keywords: string[];
  exclude_keywords: string[];
  /** Where its automation posts. The label is that of a posting schedule, empty for none. */
  accounts: { id: Id; label?: string }[];
  action: 'none' | 'post_now' | 'auto_schedule';
  post_as_photo: boolean;
  title_as_caption: boolean;
  description_as_caption: boolean;
  delay: { duration: number; unit: string };
}

export type TrendingPost = MeasuredPost;

export interface TrendingTopic {
  id: Id;
  name: string;
}

export interface TrendingCategory {
  category: TrendingTopic;
  sub_categories: TrendingTopic[];
}
