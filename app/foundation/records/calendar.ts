import type { IsoDateTime } from './common';
import type { PostType } from './post';

/** A time at which an account's posting schedule suggests a post. */
export interface Timeslot {
  time: IsoDateTime;
  best_time?: boolean;
  label?: string;
  color?: string;
  type: PostType | 'reel' | 'any';
}

export interface Holiday {
  name: string;
  day: number;
  /** 0 is January. */
  month: number;
  hashtags?: string[];
}
