import type { MediaType } from '@/foundation/records';

import { gifUrl, pictureUrl, type Motif } from '../pictures';
import type { Db, MediaRow, WorkspaceRow } from '../state/db';
import { validityOf } from '../state/media';
import { hour, iso } from '../state/time';
import { cycle } from './random';
import { photoName, shotsOf } from './stories';

const shapes = [
  [1080, 810],
  [1080, 1080],
  [864, 1080],
  [1080, 720],
  [1080, 810],
] as const;

/** The files in ../static, which were filmed from the pictures of the same names. */
const clips = [
  { file: 'fjord.mp4', motif: 'landscape', width: 640, height: 360 },
  { file: 'summit.mp4', motif: 'landscape', width: 360, height: 640 },
  { file: 'train.mp4', motif: 'train', width: 640, height: 360 },
  { file: 'campfire.mp4', motif: 'camp', width: 360, height: 640 },
] as const;

const scouted: [place: string, motif: Motif][] = [
  ['Lofoten', 'harbour'],
  ['Dolomites', 'hikers'],
  ['Lake Bled', 'ferry'],
  ['Isle of Skye', 'hut'],
  ['Þórsmörk', 'aurora'],
  ['Madeira', 'van'],
];

interface File {
  type: MediaType;
  name: string;
  motif: Motif;
  /** The name from which its pictures are drawn. */
  key: string;
  width: number;
  height: number;
  path?: string;
}

function mediumOf(db: Db, workspace: WorkspaceRow, { type, name, motif, key, width, height, path }: File): MediaRow {
  const real = pictureUrl(db, motif, key, width, height);
  const small = pictureUrl(db, motif, key, 400, Math.round((400 * height) / width));
  const id = db.nextId();
  return {
    id,
    type,
    name,
    path: path ?? real,
    width,
    height,
    ...(type === 'video' ? { thumbnails: [{ small, real }], default_thumbnail: 0 } : { thumbnail: small }),
    validity: validityOf(type),
    inLibrary: true,
    labels: id % 3 === 0 ? [cycle(workspace.labels, id / 3)] : [],
    favorite: false,
    created_at: iso(db.now()),
  };
}

/** The media that the seeded posts use. */
export function seedMedia(db: Db, workspace: WorkspaceRow) {
  const shots = shotsOf(workspace);
  const photos = Array.from({ length: 43 }, (_, index) => {
    const shot = cycle(shots, index);
    const [width, height] = cycle(shapes, index);
    const name = photoName(shot, index);
    return mediumOf(db, workspace, { type: 'photo', name, motif: shot.motif, key: name, width, height });
  });
  const moving = clips.map(({ file, ...clip }) =>
    mediumOf(db, workspace, {
      ...clip,
      type: 'video',
      name: file,
      key: file,
      path: `${db.origin}/clips/${file}`,
    }),
  );
  const gif = { type: 'gif', name: 'campfire.gif', motif: 'camp', key: 'campfire', width: 320, height: 240 } as const;
  moving.splice(2, 0, mediumOf(db, workspace, { ...gif, path: gifUrl(db, gif.motif, gif.key, gif.width, gif.height) }));
  workspace.media = [...photos.slice(0, 4), ...moving.slice(0, 3), ...photos.slice(4), ...moving.slice(3)];
}

/** Runs after the posts are made, so that none of them uses these media. No medium comes from Vista. */
export function seedLibrary(db: Db, workspace: WorkspaceRow) {
  const add = (name: string, motif: Motif, source?: MediaRow['source']) => {
    const [width, height] = cycle(shapes, workspace.media.length);
    const row = mediumOf(db, workspace, { type: 'photo', name: `${name}.png`, motif, key: name, width, height });
    workspace.media.push({ ...row, source });
  };
  for (const [place, motif] of scouted) add(`Scouting ${place}`, motif);
  for (const [place, motif] of scouted.slice(0, 5)) add(`Postcard from ${place}`, motif, 'canva');
  workspace.media.forEach((medium, index) => {
    medium.created_at = iso(db.now() - (index + 1) * 31 * hour);
    medium.favorite = index % 7 === 1;
    // As with most people, only some pictures are described.
    if (index % 4 === 2) medium.caption = shotsOf(workspace).find(({ name }) => medium.name?.startsWith(name))?.alt;
  });
}
