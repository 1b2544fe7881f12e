import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Post } from '@/foundation/records';

export type HomeStackRoutes = {
  HomeScreen: undefined;
  DraftsScreen: undefined;
};

/** In the app's root stack. */
export type HomeRoutes = {
  DraftDetailsScreen: { post: Post };
  HomeNavigation: NavigatorScreenParams<HomeStackRoutes> | undefined;
  NewDraftScreen: undefined;
};
