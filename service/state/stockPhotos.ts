import { pictureUrl, type Motif } from '../pictures';
import { cycle } from '../seed/random';
import type { Db } from './db';

export const tones = {
  blue: '2f7fd6',
  orange: 'f08a3c',
  green: '4f9d5b',
  purple: '7c5cc4',
  black_and_white: '8a8a8a',
  teal: '21a39b',
  red: 'd1453b',
  yellow: 'e8bd2f',
  magenta: 'cf4a9e',
  white: 'e4e7ea',
  black: '16181c',
};

export const shapes = { landscape: [1500, 1000], portrait: [1000, 1400], squarish: [1200, 1200] } as const;

const subjects: [description: string, motif: Motif][] = [
  ['Mountains at first light', 'landscape'],
  ['Morning mist over the hills', 'landscape'],
  ['Coffee on a wooden table', 'coffee'],
  ['Colourful houses by the harbour', 'harbour'],
  ['Hikers on a ridge', 'hikers'],
  ['City at dusk', 'skyline'],
  ['Three friends outdoors', 'guests'],
  ['Train on a viaduct', 'train'],
  ['Tent and campfire', 'camp'],
  ['Fresh cinnamon buns', 'buns'],
];
const photographers = ['Ingrid Solberg', 'Mateo Ruiz', 'Aiko Tanaka', 'Noor Haddad', 'Jonas Weber', 'Léa Fontaine'];

/** Every subject comes in every colour and shape. */
export const stockPhotos = Array.from({ length: 330 }, (_, index) => ({
  id: `photo${index + 1}`,
  description: index % 7 === 3 ? null : cycle(subjects, index)[0],
  motif: cycle(subjects, index)[1],
  photographer: cycle(photographers, index),
  color: cycle(Object.keys(tones) as (keyof typeof tones)[], index),
  orientation: cycle(Object.keys(shapes) as (keyof typeof shapes)[], index),
}));

export type StockPhoto = (typeof stockPhotos)[number];

export function fileOf(db: Db, { id, motif, color, orientation }: StockPhoto, shownWidth?: number) {
  const [fullWidth, fullHeight] = shapes[orientation];
  const width = shownWidth ?? fullWidth;
  const height = Math.round((width * fullHeight) / fullWidth);
  return { path: pictureUrl(db, motif, `${id} #${tones[color]}`, width, height), width, height };
}

/** The picture behind a download address. Without the caller's key there is none. */
export function stockPhotoAt(db: Db, { pathname, searchParams }: URL) {
  const photo = stockPhotos.find(({ id }) => pathname === `/unsplash/photos/${id}/download`);
  return photo && searchParams.get('client_id') ? fileOf(db, photo) : undefined;
}
