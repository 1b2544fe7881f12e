import type { Id, MeasuredPost, Post, PostComment } from '@/foundation/records';
import type { NoteAction } from '@/foundation/tables/notes';

/** A post that the opener holds, or only its id, as a push message has it. */
export type PostRouteParams =
  { post: Post; postId?: never; onRefresh?: () => void } | { postId: Id; post?: never; onRefresh?: never };

/** In the app's root stack. */
export type PostDetailsRoutes = {
  PostDetailsModalScreen: PostRouteParams;
  CommentOverviewScreen: {
    comment: PostComment;
    postId: Id;
    post?: Post | MeasuredPost;
    updateList: (answer: { comment_id: Id }, action: NoteAction) => void;
    isOwnPost?: boolean;
  };
  ReminderPostScreen: PostRouteParams;
};
