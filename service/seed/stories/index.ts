import { pictureUrl, type Motif } from '../../pictures';
import { stateOf, type Db, type WorkspaceRow } from '../../state/db';
import { showMedia } from '../../state/show';
import type { Media } from '@/foundation/records';
import { workspaceNames, type Where } from '../workspaces';
import { destinations } from './formats';
import { agency, cafe, club, inn, rivals } from './neighbours';
import { northlight } from './northlight';
import type { Shot } from './shot';

export interface Story {
  title: string;
  text: string;
  motif: Motif;
  /** One or more photos of the motif. */
  photos: Media[];
}

const shotsByWorkspace: Partial<Record<Where, Shot[]>> = {
  main: northlight,
  asAdmin: cafe,
  asEditor: club,
  asClient: inn,
  foreign: agency,
};

export function shotsOf({ name }: WorkspaceRow): Shot[] {
  const where = (Object.keys(workspaceNames) as Where[]).find(key => workspaceNames[key] === name);
  return (where && shotsByWorkspace[where]) ?? northlight;
}

/** The n-th photo of a library shows the n-th shot. After the last shot, the first one follows again. */
export const photoName = ({ name }: Shot, index: number) => `${name} ${index + 1}.png`;

/** The library's first photo of each motif. */
export const photosOf = (workspace: WorkspaceRow, ...motifs: Motif[]): Media[] =>
  motifs.flatMap(
    motif =>
      storiesOf(workspace)
        .find(story => story.motif === motif)
        ?.photos.slice(0, 1) ?? [],
  );

export function storiesOf(workspace: WorkspaceRow): Story[] {
  const photos = workspace.media.filter(({ type }) => type === 'photo').map(showMedia);
  const shots = shotsOf(workspace);
  return shots.flatMap(({ motif, posts }, place) => {
    const takes = photos.filter((_, index) => index % shots.length === place);
    return posts.map(([title, text]) => ({ title, text, motif, photos: takes }));
  });
}

/** For each place, all that rivals tell of it. */
export const rivalStories = stateOf((db: Db): Story[][] =>
  destinations.map(place =>
    rivals.flatMap(({ name, motif, posts, alt }) => {
      const path = pictureUrl(db, motif, `${name} ${place}`, 1080, 810);
      const thumbnail = pictureUrl(db, motif, `${name} ${place}`, 400, 300);
      const photo: Media = { id: db.nextId(), type: 'photo', path, thumbnail, width: 1080, height: 810, caption: alt };
      return posts.map(([title, text]) => ({
        title: title.replaceAll('%', place),
        text: text.replaceAll('%', place),
        motif,
        photos: [photo],
      }));
    }),
  ),
);
