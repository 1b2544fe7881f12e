// What a post has earned. Every other figure of the analytics is added up from these.
import type { Metric, MetricTooltip, Network } from '@/foundation/records';

import { cycle, randomFrom } from '../../seed/random';
import type { Db } from '../db';

export interface Counts {
  /** A network counts either reach or views. */
  reach: number | null;
  views: number | null;
  likes: number;
  comments: number;
  shares: number;
  saves: number;
  link_clicks: number;
  video_views: number;
  /** How many followers the page had on the day when the post went out. */
  followers: number;
}

const countsViews: readonly Network[] = ['threads', 'wordpress_oauth', 'youtube', 'tiktok'];

/** Sunday first: people dream of travelling at the weekend. */
export const weeklyRhythm = (date: string) => cycle([1.35, 0.75, 0.8, 0.9, 1, 1.1, 1.3], new Date(date).getUTCDay());

export const rounded = (value: number, decimals = 2) => Number(value.toFixed(decimals));

export const percentOf = (part: number, whole: number) => (whole > 0 ? rounded((part / whole) * 100) : 0);

export const sumOf = <Item>(items: readonly Item[], valueOf: (item: Item) => number | null) =>
  items.reduce((sum, item) => sum + (valueOf(item) ?? 0), 0);

interface Published {
  /** The same key gives the same figures. */
  key: string;
  provider: Network;
  followers: number;
  date: string;
  isVideo: boolean;
}

export function countsOf({ key, provider, followers, date, isVideo }: Published): Counts {
  const random = randomFrom(`figures ${key}`);
  const luck = random.chance(0.04) ? random.between(2.5, 5) : 1;
  const seen = Math.ceil(followers * random.between(0.02, 0.16) * weeklyRhythm(date) * luck);
  const engaged = seen * random.between(0.004, 0.085);
  const share = (whole: number, min: number, max: number) => Math.round(whole * random.between(min, max));
  const hasViews = countsViews.includes(provider);
  return {
    reach: hasViews ? null : seen,
    views: hasViews ? seen : null,
    likes: share(engaged, 0.7, 0.85),
    comments: share(engaged, 0.03, 0.12),
    shares: share(engaged, 0.03, 0.12),
    saves: share(engaged, 0.01, 0.08),
    link_clicks: share(seen, 0.002, 0.03),
    video_views: isVideo ? share(seen, 0.4, 0.8) : 0,
    followers,
  };
}

export const engagementOf = ({ likes, comments, shares, saves }: Counts) => likes + comments + shares + saves;

/** The figures of one post or of many. Rates are in per cent; what none of the posts counts is null. */
export function totalsOf(posts: readonly Counts[]) {
  const sum = (field: keyof Counts) => sumOf(posts, counts => counts[field]);
  const seenAs = (field: 'reach' | 'views') => {
    const counting = posts.filter(counts => counts[field] !== null);
    const followers = sumOf(counting, counts => counts.followers);
    return counting.length > 0 ? [sum(field), percentOf(sum(field), followers)] : [];
  };
  const [[reach = null, reach_rate = null], [views = null, view_rate = null]] = [seenAs('reach'), seenAs('views')];
  const seen = sum('reach') + sum('views');
  const engagement = sumOf(posts, engagementOf);
  return {
    reach,
    reach_rate,
    views,
    view_rate,
    video_views: sum('video_views') || null,
    likes: sum('likes'),
    comments: sum('comments'),
    shares: sum('shares'),
    saves: sum('saves'),
    engagement,
    engagement_rate: percentOf(engagement, seen),
    link_clicks: sum('link_clicks'),
    click_through_rate: percentOf(sum('link_clicks'), seen),
  };
}

type Totals = ReturnType<typeof totalsOf>;

/** For several posts, the app cuts out "on this post" and the like, so no sentence may end with that. */
const explanations: Record<keyof Totals, string> = {
  reach: 'The number of people who saw this post at least once.',
  reach_rate: 'The share of the followers who saw this post.<br>Reach ÷ followers × 100',
  views: 'How often this post was shown.',
  view_rate: 'The views of this post for every hundred followers.<br>Views ÷ followers × 100',
  video_views: 'How often the video was played for three seconds or longer.',
  likes: 'Likes and other reactions.',
  comments: 'Comments, with their replies.',
  shares: 'How often this post was shared.',
  saves: 'How often this post was saved for later.',
  engagement: 'Reactions, comments, shares and saves together.',
  engagement_rate: 'The share of the people reached who engaged with this post.<br />Engagement ÷ reach × 100',
  link_clicks: 'Clicks on links.',
  click_through_rate: 'The share of the people reached who clicked a link.<br/>Link clicks ÷ reach × 100',
};

export const tooltipOf = (db: Db, text: string): MetricTooltip => ({
  text,
  link: `${db.origin}/help/articles/analytics-metrics`,
});

/** A post's `analytics`, with the entries of either reach or views. */
export function metricsOf(db: Db, counts: Counts): Record<string, Metric> {
  const foreign = counts.reach === null ? ['reach', 'reach_rate'] : ['views', 'view_rate'];
  const totals = totalsOf([counts]);
  const keys = (Object.keys(totals) as (keyof Totals)[]).filter(key => !foreign.includes(key));
  return Object.fromEntries(keys.map(key => [key, { value: totals[key], tooltip: tooltipOf(db, explanations[key]) }]));
}
