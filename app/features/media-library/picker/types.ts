import type { Media, PostType, Provider } from '@/foundation/records';
import type { UploadCallbacks, UploadOrder } from '../upload/types';

/** What a picker is to offer. */
export interface Wanted {
  mediaTypes: readonly PostType[];
  /** How many items the gallery may give at once. 0: no limit. With 1, Files too gives one, and no PDF. */
  selectionLimit?: number;
}

/** What the media are for. With neither flag: the post in the composer. */
export interface Destination extends Pick<UploadOrder, 'owner'> {
  /** They go into the library, and need not fit the post. */
  fromLibrary?: boolean;
  /** They are for a comment of any kind, and don't count as the post's. */
  fromFollowUpComments?: boolean;
  /** The network on which that comment will appear. */
  followUpCommentsProvider?: Provider | null;
}

export interface UploadProps extends Destination, UploadCallbacks, Pick<UploadOrder, 'directUpload'> {}

/**
 * Called once the panel's sheet has closed, but never after `tusService.abortUploadsOf(owner)` nor, for a comment,
 * after its picker has gone.
 */
export interface PanelCallbacks {
  /**
   * The service's records, at least one: from a web address, the AI or the stock photos, and for a comment also the
   * copy of a library item. For a post, the library adds its items itself.
   */
  onUseMedias?: (media: Media[]) => void;
  /** The GIF still lies at the GIF service, and its id is "external". */
  onUseGif?: (gif: Media) => void;
}

/** What the picker gives to the panel in its sheet. */
export interface PanelProps extends Destination, PanelCallbacks, Pick<Wanted, 'mediaTypes'> {
  isPickerMounted: () => boolean;
  /** Settles when the sheet is gone. */
  onClose: () => Promise<void>;
}
