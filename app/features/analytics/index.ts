export { getAnalyticsCharts, getHomeChartData } from './actions/charts';
export { getCompetitors } from './actions/competitors';
export { getPostInsightsDataForCompetitors } from './actions/posts';
export { chartGroups, growthOf, metricFigures, seriesOf } from './figures/chartFigures';
export { GenericBarChartHeader } from './figures/GenericBarChartHeader';
export type * from './routes';
