import type { Db } from '../state/db';

export type Motif = 'landscape' | 'person' | 'emblem';

/** A drawn picture. The same name gives the same picture at every size. */
export const pictureUrl = (db: Db, motif: Motif, name: string, width = 160, height = width) =>
  `${db.origin}/pictures/${motif}/${encodeURIComponent(name)}/${width}x${height}.png`;
