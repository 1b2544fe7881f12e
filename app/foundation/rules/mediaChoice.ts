import type { Customizations, Media, MediaType, PostKind, PostType, Provider, Version } from '../records';
import { mediaLimitations } from '../tables/limits';
import { allMedia, contentTraits } from '../tables/networkTraits';

function firstMediaTypes(provider: Provider, kind: PostKind | null | undefined): readonly MediaType[] {
  const media = contentTraits[provider]?.media ?? allMedia;
  // The common version only mirrors the kind that was set last for some network.
  if (provider === 'default') return media;
  if (kind === 'reel') return ['video'];
  return kind === 'document' ? ['photo'] : media;
}

/** What may be added to a version. One that holds something takes only more of it, so a link post takes no media. */
export function allowedMediaTypes(provider: Provider, versions: Customizations): readonly PostType[] {
  const version = versions[provider];
  if (!version || version.type === 'status') return firstMediaTypes(provider, version?.details?.type);
  return version.type === 'poll' ? allMedia : [version.type];
}

/** What the device's picker shows. */
export function filePickerMediaTypeMapping(types: readonly PostType[]): 'images' | 'videos' | 'all' | undefined {
  if (types.length !== 1) return types.includes('photo') && types.includes('video') ? 'all' : 'images';
  if (types[0] === 'photo' || types[0] === 'gif') return 'images';
  return types[0] === 'video' ? 'videos' : undefined;
}

/** A story that the user publishes by hand can have any number of media. */
export const takesOneStoryItem = (provider: Provider, version: Version | undefined) =>
  provider === 'facebook' && version?.details?.type === 'story' && !version.details.reminder;

/** How many items go out. */
export function mostMedia(provider: Provider, { details }: Version): number {
  const { numberOfMedia } = mediaLimitations;
  const isDocument = provider === 'linkedin' && details?.type === 'document';
  return numberOfMedia[isDocument ? 'linkedinPDF' : provider] ?? Infinity;
}

/** How many items one pick may bring, whatever the version holds already. 0: no limit. */
export function getSelectionLimit(versions: Customizations, provider: Provider | undefined): number {
  if (!provider) return 0;
  if (takesOneStoryItem(provider, versions[provider])) return 1;
  const limit = mediaLimitations.numberOfMedia[provider] ?? Infinity;
  return limit === Infinity ? 0 : limit;
}

/** Any number of photos go together; a video or a GIF goes alone. */
export function checkIfSelectedMediasAreTheSameType(media: readonly Pick<Media, 'type'>[]): boolean {
  return media.length < 2 || media.every(item => item.type === 'photo');
}
