import type { Network } from './account';
import type { Id } from './common';

export type MediaType = 'photo' | 'video' | 'gif';

export interface Media {
  id: Id;
  type: MediaType;
  path: string;
  /** Photos and GIFs. */
  thumbnail?: string;
  /** Videos. */
  thumbnails?: { small: string }[];
  default_thumbnail?: number;
  width?: number;
  height?: number;
  caption?: string;
  /** Per network, or per post kind of a network. False: unusable there. Missing: no objection. */
  validity?: Partial<Record<Network, boolean | Record<string, boolean>>>;
}
