export { canLeave, confirmDiscard, discardPost } from './leaving/discard';
export { vacateComposer } from './leaving/vacateComposer';
export { NewPostContainer } from './pages/NewPostContainer';
export { CreateDraftPopup } from './submission/CreateDraftPopup';
