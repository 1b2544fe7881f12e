import type { Id, MeasuredPost, Post, PostComment } from '@/foundation/records';

/** A post that the opener holds, or only its id, as a push message has it. */
export type PostRouteParams = { post: Post; postId?: never } | { postId: Id; post?: never };

/** In the app's root stack. */
export type PostDetailsRoutes = {
  PostDetailsModalScreen: PostRouteParams;
  CommentOverviewScreen: {
    comment: PostComment;
    post: Post | MeasuredPost;
    /** Tells the list that opened it that the comment is deleted. */
    updateList: (deletedId: Id) => void;
    isOwnPost?: boolean;
  };
  ReminderPostScreen: PostRouteParams;
};
