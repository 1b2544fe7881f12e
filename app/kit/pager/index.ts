export { PageIndicatorView } from './PageIndicatorView';
export { Pager } from './Pager';
export { PAGER_CONTROLS_HEIGHT } from './PagerControls';
export { TabBarHeader } from './TabBarHeader';
export { TabView } from './TabView';
