export { PageIndicatorView } from './PageIndicatorView';
export { Pager } from './Pager';
export { TabBarHeader } from './TabBarHeader';
export { TabView } from './TabView';
