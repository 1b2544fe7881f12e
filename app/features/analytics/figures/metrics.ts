import type { Competitor, HashtagInsight, MeasuredPost, MetricTooltip } from '@/foundation/records';
import { rateRules, replaceReachMetricTitle } from '@/foundation/rules/analyticsValues';
import { AppStrings, composedKey, type TextKey, type Translate } from '@/i18n';

/** One card of `MetricCards`. */
export interface ShownMetric {
  title: TextKey;
  /** What is no number shows as "-". */
  value: unknown;
  isRate?: boolean;
  isAboveAverage?: boolean;
  /** Without one the card has no info icon. */
  tooltip?: MetricTooltip;
}

const rateMetrics = ['engagement_rate', 'click_through_rate', 'reach_rate', 'view_rate'];

/** The text key of a metric that the service names. */
export const metricTitle = (key: string) =>
  key === 'talking' ? AppStrings.ANALYTICS_TALKING_ABOUT : composedKey('analytics', key);

/** For a post or a hashtag, likes stand for all reactions. */
const postMetricTitle = (key: string) => metricTitle(key === 'likes' ? 'reactions' : key);

/** `value` is in per cent, as the service sends rates. */
export function isAboveAverage(network: string | null | undefined, metric: string, value: unknown) {
  const average = rateRules[network ?? '']?.[metric]?.average;
  // Rounded, since 0.0191 * 100 falls just short of 1.91.
  return average !== undefined && Number(value) > Number((average * 100).toFixed(6));
}

/** Those of a post's metrics that apply to it and that the service explains. */
export function postMetrics(post: MeasuredPost, network: string | undefined): ShownMetric[] {
  return Object.entries(post.analytics ?? {}).flatMap(([key, metric]) => {
    if (!metric?.tooltip || metric.value === null) return [];
    const { value, tooltip } = metric;
    const name = replaceReachMetricTitle(post.account_type, key);
    return {
      title: postMetricTitle(name),
      value,
      tooltip,
      isRate: rateMetrics.includes(name),
      isAboveAverage: isAboveAverage(network, name, value),
    };
  });
}

export const metricKeysOf = (post: MeasuredPost | undefined) => Object.keys(post?.analytics ?? {});

const noMetrics = ['hashtag', 'recent_posts', 'id', 'account_id', 'account', 'followers_growth'];

/** The fields of a hashtag or a competitor that it can be sorted by, and that get a card. */
export const figuresOf = (record: HashtagInsight | Competitor | undefined): [key: string, value: unknown][] =>
  Object.entries(record ?? {}).filter(([key]) => !noMetrics.includes(key));

/** A hashtag's cards. Its posts bring the explanations, so a metric that none of them has gets no card. */
export function hashtagMetrics(hashtag: HashtagInsight, posts: readonly MeasuredPost[], translate: Translate) {
  if (posts.length === 0) return [];
  const ownTooltips: Partial<Record<string, MetricTooltip>> = {
    hashtag_score: { text: translate(AppStrings.ANALYTICS_HASHTAG_SCORE_TOOLTIP) },
    posts: { text: translate(AppStrings.ANALYTICS_POSTS_TOOLTIP) },
  };
  return figuresOf(hashtag).flatMap(([key, value]): ShownMetric[] => {
    const explained = posts.map(post => post.analytics?.[key]).find(metric => metric && metric.value !== null);
    const tooltip = explained ? explained.tooltip : ownTooltips[key];
    if (value == null || !tooltip) return [];
    return [
      { title: postMetricTitle(key), value, tooltip, isRate: key === 'hashtag_score' || rateMetrics.includes(key) },
    ];
  });
}
