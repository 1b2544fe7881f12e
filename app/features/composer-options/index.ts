export { AutoDeleteScreen } from './auto-delete/AutoDeleteScreen';
export { PostDelay } from './delay/PostDelay';
export { Locations } from './locations/Locations';
export { MediaOptions } from './media-options/MediaOptions';
export type * from './routes';
export { Signatures } from './signatures/Signatures';
