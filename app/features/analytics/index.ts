export { getAnalyticsCharts, getHomeChartData } from './actions/charts';
export { getCompetitors } from './actions/competitors';
export { getPostInsightsDataForCompetitors } from './actions/posts';
export { chartGroups, growthOf, metricFigures, seriesOf } from './figures/chartFigures';
export { GenericBarChartHeader } from './figures/GenericBarChartHeader';
export { isAboveAverage, metricTitle, type ShownMetric } from './figures/metrics';
export { PostPerformance } from './performance/PostPerformance';
export { useStepper } from './performance/useStepper';
