import type { Network } from '../records';
import type { ByProvider } from './networks';

export const filePickerOptions = {
  camera: 'camera',
  gallery: 'gallery',
  files: 'files',
  mediaLibrary: 'mediaLibrary',
  giphy: 'giphy',
  kavoriAI: 'kavoriAI',
  unsplash: 'unsplash',
  url: 'url',
} as const;

export type FilePickerOption = keyof typeof filePickerOptions;

type Sources = readonly FilePickerOption[];

const onDevice: Sources = ['camera', 'gallery', 'files'];
const common: Sources = [...onDevice, 'mediaLibrary', 'url'];
const withoutGifs: Sources = [...common, 'kavoriAI', 'unsplash'];
const all: Sources = [...common, 'kavoriAI', 'giphy', 'unsplash'];

type Context = 'default' | 'reels' | 'followUpComments' | 'mediaLibrary' | 'changeThumbnail' | 'settings';

/** The sources offered for a network's version, or elsewhere in the app. A network's reel gets those of "reels". */
export const filePickerActions: ByProvider<Sources> & Record<Context, Sources> = {
  default: all,
  facebook: all,
  linkedin: all,
  mastodon: all,
  telegram: all,
  twitter: all,
  wordpress_basic: all,
  wordpress_oauth: all,
  google: withoutGifs,
  instagram: withoutGifs,
  threads: withoutGifs,
  pinterest: withoutGifs,
  tiktok: withoutGifs,
  bluesky: withoutGifs,
  youtube: common,
  reels: common,
  followUpComments: all,
  mediaLibrary: [...onDevice, 'url', 'kavoriAI', 'giphy', 'unsplash'],
  changeThumbnail: onDevice,
  settings: onDevice,
} satisfies Record<Network | Context, Sources>;

export const fileSelectionSource = { camera: 0, photoLibrary: 1, files: 2 } as const;

/** The field that holds an item's MIME type: "type" from the pickers, "mimeType" from other apps. */
export const shareTypes = { type: 'type', mimeType: 'mimeType' } as const;

/** For media fetched from web addresses: "single" into a post, "bulk" into the library, whatever their number. */
export const mediaFromUrlType = { single: 'single', bulk: 'bulk', thumbnail: 'thumbnail' } as const;

export type MediaFromUrlType = keyof typeof mediaFromUrlType;
