import type { MediaType } from '@/foundation/records';

import { pictureUrl } from '../pictures';
import type { Db, MediaRow, WorkspaceRow } from '../state/db';
import { validityOf } from '../state/media';
import { hour, iso } from '../state/time';
import { cycle } from './random';
import { places } from './texts';

const shapes = [
  [1080, 810],
  [1080, 1080],
  [864, 1080],
  [1080, 720],
  [1080, 810],
] as const;

/** The files in ../static, which were filmed from the landscapes of the same names. */
const clips = [
  { type: 'video', file: 'fjord.mp4', width: 640, height: 360 },
  { type: 'video', file: 'summit.mp4', width: 360, height: 640 },
  { type: 'gif', file: 'valley.gif', width: 240, height: 180 },
] as const;

interface Motif {
  type: MediaType;
  name: string;
  /** What its pictures are drawn from. */
  motif: string;
  width: number;
  height: number;
  path?: string;
}

function mediumOf(db: Db, workspace: WorkspaceRow, { type, name, motif, width, height, path }: Motif): MediaRow {
  const real = pictureUrl(db, 'landscape', motif, width, height);
  const small = pictureUrl(db, 'landscape', motif, 400, Math.round((400 * height) / width));
  const id = db.nextId();
  return {
    id,
    type,
    name,
    path: path ?? real,
    width,
    height,
    ...(type === 'video' ? { thumbnails: [{ small, real }], default_thumbnail: 0 } : { thumbnail: small }),
    validity: validityOf(type, width, height),
    inLibrary: true,
    labels: id % 3 === 0 ? [cycle(workspace.labels, id / 3)] : [],
    favorite: false,
    created_at: iso(db.now()),
  };
}

const photosOf = (db: Db, workspace: WorkspaceRow, count: number, nameOf: (place: string, nth: number) => string) =>
  Array.from({ length: count }, (_, index) => {
    const name = nameOf(cycle(places, index), index + 1);
    const [width, height] = cycle(shapes, index);
    const motif = `${name} ${workspace.id}`;
    return mediumOf(db, workspace, { type: 'photo', name: `${name}.png`, motif, width, height });
  });

/** What the seeded posts choose from. */
export function seedMedia(db: Db, workspace: WorkspaceRow) {
  const photos = photosOf(db, workspace, 45, (place, nth) => `${place} ${nth}`);
  const moving = clips.map(({ file, ...clip }) =>
    mediumOf(db, workspace, { ...clip, name: file, motif: file, path: `${db.origin}/clips/${file}` }),
  );
  workspace.media = [...photos.slice(0, 4), ...moving, ...photos.slice(4)];
}

/** After the posts, so that what is added here is unused. Vista stays empty. */
export function seedLibrary(db: Db, workspace: WorkspaceRow) {
  const unused = photosOf(db, workspace, 6, place => `Scouting ${place}`);
  const designs = photosOf(db, workspace, 5, place => `Postcard from ${place}`);
  for (const design of designs) design.source = 'canva';
  workspace.media.push(...unused, ...designs);
  workspace.media.forEach((medium, index) => {
    medium.created_at = iso(db.now() - (index + 1) * 31 * hour);
    medium.favorite = index % 7 === 1;
    if (index % 4 === 2) medium.caption = 'Mountains under an open sky, seen from the trail';
  });
}
