export { canLeave, confirmDiscard, discardPost } from './leaving/discard';
export { NewPostContainer } from './pages/NewPostContainer';
export { CreateDraftPopup } from './submission/CreateDraftPopup';
