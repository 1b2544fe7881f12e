export { canLeave, discardPost } from './leaving/discard';
export { shareLink } from './leaving/shareLink';
export { useLeaveGuard } from './leaving/useLeaveGuard';
export { vacateComposer } from './leaving/vacateComposer';
export { openComposer } from './openComposer';
export { ScrollingBody } from './ScrollingBody';
export { CreateDraftPopup, type DraftPrivacy } from './submission/CreateDraftPopup';
