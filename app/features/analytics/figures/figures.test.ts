import type { ChartDefinition, MeasuredPost } from '@/foundation/records';
import { translate } from '@/i18n';
import { chartGroups, metricFigures, metricOrder, tooltipOf } from './chartFigures';
import { hashtagMetrics, isAboveAverage, postMetrics } from './metrics';

const tooltip = { text: 'Why' };
const definitions: ChartDefinition[] = [
  { id: 'reach', group_id: 'insights' },
  { id: 'followers', group_id: 'growth' },
  { id: 'engagement', group_id: 'insights', tooltip, swap: { id: 'engagement_rate', tooltip: { text: 'Other side' } } },
];

test('charts are asked for group by group, and shown with growth first and the unknown last', () => {
  const groups = chartGroups(definitions);
  expect(groups.map(({ ids }) => ids)).toEqual([['reach', 'engagement_rate', 'engagement'], ['followers']]);
  const keys = ['novel', 'engagement', 'cities', 'engagement_rate', 'reach', 'followers'];
  expect(metricOrder(keys, groups)).toEqual(['followers', 'reach', 'engagement_rate', 'engagement', 'novel']);
  expect(['engagement', 'engagement_rate', 'ages'].map(key => tooltipOf(definitions, key)?.text)).toEqual([
    'Why',
    'Other side',
    undefined,
  ]);
});

const days = [
  { date: '2026-03-04', value: 1, total_value: 1, last_value: 500 },
  { date: '2026-03-05', value: 2, total_value: 3, last_value: 620 },
];

test.each([
  ['followers', 7, { value: 620, formattedGrowth: 120, showPercentage: false }],
  ['reach', { percentage: -3.2 }, { value: 3, formattedGrowth: -3.2, showPercentage: false }],
  ['engagement_rate', '4.5', { value: 3, formattedGrowth: '4.5', showPercentage: true }],
  ['likes', undefined, { formattedGrowth: '0' }],
])('the figures of %s with the growth %j', (key, growth, figures) => {
  const previous = growth === undefined ? undefined : { [key]: growth };
  expect(metricFigures({ current: { [key]: days }, previous }, key)).toMatchObject(figures);
});

test.each([
  ['facebook', 'engagement_rate', 2.5, true],
  ['facebook', 'engagement_rate', 0.5, false],
  ['facebook', 'click_through_rate', 1.91, false],
  ['facebook', 'likes', 500, false],
  ['mastodon', 'engagement_rate', 50, false],
])('on %s a %s of %d is above average: %s', (network, metric, value, expected) => {
  expect(isAboveAverage(network, metric, value)).toBe(expected);
});

const post = (analytics: MeasuredPost['analytics']): MeasuredPost => ({
  id: 1,
  type: 'video',
  account_type: 'youtube',
  analytics,
});

test('a post has a card for what applies and is explained, under its network’s names', () => {
  const analytics = {
    reach_rate: { value: 5, tooltip },
    likes: { value: 0, tooltip },
    saves: { value: null, tooltip },
    shares: { value: 3 },
    comments: null,
  };
  expect(postMetrics(post(analytics), 'youtube')).toMatchObject([
    { title: 'analytics.view_rate', isRate: true, isAboveAverage: true },
    { title: 'analytics.reactions', value: 0 },
  ]);
});

test('a hashtag has a card for what its posts explain, and none without posts', () => {
  const hashtag = { hashtag: '#fjords', reach: 1200, views: null, likes: 40, shares: 2, hashtag_score: 12.5 };
  const posts = [
    post({ reach: { value: null }, likes: { value: 1, tooltip } }),
    post({ reach: { value: 9, tooltip } }),
  ];
  expect(hashtagMetrics(hashtag, posts, translate).map(({ title, isRate }) => [title, isRate])).toEqual([
    ['analytics.reach', false],
    ['analytics.reactions', false],
    ['analytics.hashtag_score', true],
  ]);
  expect(hashtagMetrics(hashtag, [], translate)).toEqual([]);
});
