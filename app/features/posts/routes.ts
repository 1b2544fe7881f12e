import type { PostRouteParams } from '@/features/post-details';
import type { PostFilters, StateFilter } from '@/foundation/tables/postFilters';

export type PostsStackRoutes = {
  PostsTab: { applyFilter?: StateFilter | null } | undefined;
  PostDetailsScreen: PostRouteParams;
};

/** In the app's root stack. */
export type PostsRoutes = {
  FilterScreen: { filter: PostFilters; onFilterSelected: (filter: PostFilters) => void };
};
