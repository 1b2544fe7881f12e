import type { ChartData } from '@/foundation/records';
import { leadOverCompetitors, metricRows } from './homeFigures';

// Jest would run all of the feature's widgets with it.
jest.mock('@/features/analytics', () => jest.requireActual('@/features/analytics/figures/chartFigures'));

const chartsOf = (current: object) => ({ current, previous: { reach: { percentage: -3.2 } } }) as ChartData;

test('followers lead the rows; the comparison and metrics without days have none', () => {
  const charts = chartsOf({
    reach: [{ total_value: 5400 }],
    growth_rate: [{ total_value: 3 }],
    followers: [{ last_value: 100 }, { last_value: 125 }],
    link_clicks: [{ total_value: 7 }],
    likes: [],
    ages: {},
  });
  expect(metricRows(charts).map(row => [row.keyTitle, row.value, row.formattedGrowth])).toEqual([
    ['followers', 125, 25],
    ['link_clicks', 7, '0'],
    ['reach', 5400, -3.2],
  ]);
});

test.each([
  [undefined, undefined],
  [[], 0],
  [[{ total_value: 12.5 }, { total_value: 1 }], 12.5],
  [[{ total_value: { percentage: -4 } }], -4],
])('the series %j gives the lead %s', (growth_rate, lead) => {
  expect(leadOverCompetitors(chartsOf({ growth_rate }))).toBe(lead);
});
