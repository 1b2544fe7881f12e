export { ReorderList } from './ReorderList';
export { ReorderStrip } from './ReorderStrip';
