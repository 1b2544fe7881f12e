import type { Account, Network } from './account';
import type { Id } from './common';
import type { KindValidity, Media, UploadPlaceholder } from './media';
import type { ChosenLabel, Post, PostType } from './post';

export type VersionMedia = Media | UploadPlaceholder;

/**
 * A post as one network gets it. Made from a saved post, it also carries that post's own fields. A field that stands
 * only here is never saved with the post.
 */
export interface Version extends Partial<Omit<Post, 'media' | 'title' | 'labels'>> {
  type: PostType;
  labels?: ChosenLabel[];
  media?: VersionMedia[];
  /** On Google: the post's button, or the category of its photo. */
  title?: string | null;
  /** Addresses whose preview the user has removed: none is fetched for them again. */
  blackListedLinks?: string[];
}

/** The common version, and one for each selected network. */
export type Customizations = { default: Version } & Partial<Record<Network, Version>>;

/** An account with what the user has chosen for it in the composer. */
export interface SelectedAccount extends Account {
  selectedSignature?: Account['signature'];
  selectedWatermark?: Account['watermark'];
  /** An album or a board. For Google: whether the media also go to the photos of the business. */
  selectedAlbumId?: Id | boolean;
}

/** A network that refuses some medium. If that depends on the kind of post: whether each kind takes the medium. */
export type MediaFailure = Network | Partial<Record<Network, KindValidity>>;
