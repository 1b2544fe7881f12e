import type { Mention, Network, Provider } from './account';
import type { Id, IsoDateTime } from './common';
import type { Label, PostKind } from './post';

export type MediaType = 'photo' | 'video' | 'gif';

export interface Media {
  /** What was only uploaded for a post may have none. */
  id?: Id;
  type: MediaType;
  path: string;
  /** Where media from outside the service came from. */
  url?: string;
  /** Photos and GIFs. */
  thumbnail?: string;
  /** The frames of a video; `default_thumbnail` is the index of the chosen one. */
  thumbnails?: { small: string; real?: string }[];
  default_thumbnail?: number;
  width?: number;
  height?: number;
  name?: string;
  /** In a post: the alternative text. */
  caption?: string | null;
  labels?: Label[];
  favorite?: boolean;
  /** When it entered the library. */
  created_at?: IsoDateTime;
  /** Per network, or per post kind of a network. False: unusable there. Missing: no objection. */
  validity?: Partial<Record<Network | 'wordpress', boolean | KindValidity>>;
  user_tags?: UserTag[];
  collaborator_tags?: UserTag[];
  product_tags?: ProductTag[];
  /** Only in the app: kept beside what was uploaded from this device. */
  uploadInfo?: UploadInfo;
}

export type LibraryMedia = Media & { id: Id };

export type KindValidity = Partial<Record<PostKind, boolean>>;

/** Fractions of the photo's width and height, from its top left corner. */
export interface TagPosition {
  x?: number;
  y?: number;
}

/** A suggested account, or only the `username` that somebody typed. */
export interface UserTag extends TagPosition, Partial<Mention> {
  /** The address at which a Facebook collaborator accepts. */
  invitation?: string;
}

export interface ProductTag extends TagPosition {
  account_id: Id;
  catalog_name: string;
  product_id: Id;
  product_name: string;
}

/** One file on its way to the service. */
export interface UploadInfo {
  uploadId: string;
  /** The workspace in which the upload began. The file goes there, even if the user switches. */
  workspaceId?: Id;
  file: { uri: string; type?: string };
  mediaType: MediaType;
  /** 0 to 100. At 100 the service may still be working on the file. */
  progress: number;
  uploaded: boolean;
  failed: boolean;
  /** It has no file yet: what was picked is still on its way into the app. */
  isPick?: boolean;
  metadata?: { provider?: Provider };
}

/** Holds the place of a file until the service has answered with its record. `isUploading` tells the two apart. */
export type UploadPlaceholder = { uploadInfo: UploadInfo } & Partial<Record<Exclude<keyof Media, 'uploadInfo'>, never>>;

/** A picture that the AI has made, for the user or as a sample. */
export interface AiImage {
  id: Id;
  thumbnail: string;
  url: string;
}
