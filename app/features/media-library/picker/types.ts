import type { Media, Network, PostType } from '@/foundation/records';
import type { UploadCallbacks, UploadOrder } from '../upload/types';

/** What a picker is to offer. */
export interface Wanted {
  mediaTypes: readonly PostType[];
  /** How many items the gallery may give at once. 0: no limit. With 1, Files too gives one, and no PDF. */
  selectionLimit?: number;
}

/** The callbacks hear of files from the device. */
export interface UploadProps extends UploadCallbacks, Pick<UploadOrder, 'owner'> {}

/** What only the panels need. */
export interface PanelOrder {
  /** For a comment: the network on which it will appear. */
  followUpCommentsProvider?: Network;
  /**
   * Gets at least one medium, once the panel's sheet has closed, but never after `tusService.abortUploadsOf(owner)`. A
   * GIF for a post or a comment still lies at the GIF service, and its id is "external". All others are records of our
   * service. For a post, the library adds its items itself.
   */
  onUseMedias?: (media: Media[]) => void;
}

/** What the picker gives to the panel in its sheet. */
export interface PanelProps extends PanelOrder, Pick<UploadProps, 'owner'>, Pick<Wanted, 'mediaTypes'> {
  /** Settles when the sheet is gone. */
  onClose: () => Promise<void>;
}
