import type { Motif } from '../../pictures';

/** A picture of a workspace's library, and what is written about it. */
export interface Shot {
  name: string;
  motif: Motif;
  alt: string;
  posts: [title: string, text: string][];
}
