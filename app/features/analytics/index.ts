export { getHomeChartData, getHomeCharts } from './actions/charts';
export { getHomeCompetitors } from './actions/competitors';
export { getHomeCompetitorPosts } from './actions/posts';
export { chartGroups, growthOf, metricFigures, seriesOf } from './figures/chartFigures';
export { GenericBarChartHeader } from './figures/GenericBarChartHeader';
export { isAboveAverage, metricTitle, type ShownMetric } from './figures/metrics';
export { PostPerformance } from './performance/PostPerformance';
export { useStepper } from './performance/useStepper';
