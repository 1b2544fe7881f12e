export { AutoDeleteScreen } from './auto-delete/AutoDeleteScreen';
export { PostDelay } from './delay/PostDelay';
export { LeftOutAccounts } from './fields/AccountStrips';
export { Locations } from './locations/Locations';
export { MediaOptions } from './media-options/MediaOptions';
export { Signatures } from './signatures/Signatures';
export { AutoScheduleItem } from './timeslots/AutoScheduleItem';
