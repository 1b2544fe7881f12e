import type { Post } from '@/foundation/records';

/** In the app's root stack. */
export type ComposerRoutes = {
  NewPostNavigation: { postToBeEdited?: Post } | undefined;
  SocialAccountsScreen: undefined;
  PostPreviewScreen: { editMode: boolean };
};
