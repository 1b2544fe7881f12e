import type { NewPostState } from './newPost/state';

type Post = Pick<NewPostState, 'editMode' | 'customizations'>;

/** Also when it has been deleted or hidden since. */
export const isPublished = ({ editMode, customizations }: Post) =>
  editMode && Boolean(customizations.default.state?.includes('published'));

/** A saved post without a state might be published. */
export const mayChangeMedia = (post: Post) =>
  !post.editMode || (Boolean(post.customizations.default.state) && !isPublished(post));
