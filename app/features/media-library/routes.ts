import type { LibraryMedia, Media } from '@/foundation/records';

export type MediaLibraryStackRoutes = {
  MediaLibraryScreen: undefined;
};

/** In the app's root stack. */
export type MediaLibraryRoutes = {
  MediaCollectionScreen: { media: Media[]; initialMediaIndex: number };
  MediaLibraryDetailsScreen: { media: LibraryMedia };
  PhotoEditorScreen: { media: Media; index: number };
};
