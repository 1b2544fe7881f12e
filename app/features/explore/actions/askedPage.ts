/** What the reducers need to know of a page. Home asks the same questions as the tabs, but keeps its answers apart. */
export interface AskedPage {
  list: 'tab' | 'home';
  isFirst: boolean;
}
