import { lazyScreen } from '@/kit';

export { CommentEditor } from './comments/CommentEditor';
export { CommentList } from './comments/CommentList';
export { useComments } from './comments/useThread';
export { ConversationScreen } from './conversation/ConversationScreen';
export { PostHeader } from './header/PostHeader';
export { PostDetailsMedia } from './media/PostDetailsMedia';
export { PostActions } from './menu/PostActions';
export { PostWaits } from './menu/PostWaits';
export { asPost } from './menu/rules';
export { NoteEditor } from './notes/NoteEditor';
export { NoteList } from './notes/NoteList';
export { useNotes } from './notes/useNotes';
export { getLatest } from './outcome';
export type { PostRouteParams } from './routes';
export { useShownPost } from './useShownPost';

/** The posts tab shows it in its own stack too. */
export const PostDetailsScreen = lazyScreen(() => import('./details/PostDetailsScreen'));
