import type { Media, Provider } from '@/foundation/records';

export type NewPostStackRoutes = {
  NewPostScreen: undefined;
  /** `media` is the store's own record, in the version of `provider`. */
  TaggingScreen: { media: Media; provider: Provider };
};

/** In the app's root stack. */
export type ComposerRoutes = {
  /** Fill the `newPost` slice first: the composer loads nothing by itself. */
  NewPostNavigation: undefined;
  SocialAccountsScreen: undefined;
  /** `editMode`: the slice holds a saved post for this preview alone, and is cleared after it. */
  PostPreviewScreen: { editMode?: boolean } | undefined;
};
