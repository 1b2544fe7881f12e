export { canLeave, confirmDiscard, discardPost } from './leaving/discard';
export { shareLink } from './leaving/shareLink';
export { vacateComposer } from './leaving/vacateComposer';
export { NewPostContainer } from './pages/NewPostContainer';
export { CreateDraftPopup } from './submission/CreateDraftPopup';
