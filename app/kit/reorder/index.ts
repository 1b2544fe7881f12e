export { moved } from './moved';
export { ReorderList } from './ReorderList';
export { ReorderStrip } from './ReorderStrip';
export { loadDragging } from './useDragging';
