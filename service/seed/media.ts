import type { MediaType } from '@/core/records';

import { pictureUrl } from '../pictures';
import type { Db, MediaRow, WorkspaceRow } from '../state/db';
import { validityOf } from '../state/media';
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

export function seedMedia(db: Db, workspace: WorkspaceRow) {
  function medium(
    type: MediaType,
    name: string,
    motif: string,
    width: number,
    height: number,
    path?: string,
  ): MediaRow {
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
    };
  }

  const photos = Array.from({ length: 45 }, (_, index) => {
    const name = `${cycle(places, index)} ${index + 1}`;
    const [width, height] = cycle(shapes, index);
    return medium('photo', `${name}.png`, `${name} ${workspace.id}`, width, height);
  });
  const moving = clips.map(({ type, file, width, height }) =>
    medium(type, file, file, width, height, `${db.origin}/clips/${file}`),
  );
  workspace.media = [...photos.slice(0, 4), ...moving, ...photos.slice(4)];
}
