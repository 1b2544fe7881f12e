/** What the reducers need to know about a page. Home sends the tabs' requests too, but keeps its answers apart. */
export interface AskedPage {
  list: 'tab' | 'home';
  isFirst: boolean;
}
