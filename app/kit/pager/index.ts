export { PageIndicatorView } from './PageIndicatorView';
export { Pager } from './Pager';
export { TabBarHeader, type TabRoute } from './TabBarHeader';
export { TabView } from './TabView';
