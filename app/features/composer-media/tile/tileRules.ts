// What a tile shows, and what can be done with its item.
import { mayChangeMedia, type NewPostState } from '@/features/composer-state';
import type { Media, Provider } from '@/foundation/records';
import { canOnlyChangeVideoThumbnail, canUploadVideoThumbnail } from '@/foundation/rules/thumbnails';
import type { MediaAction } from '@/foundation/tables/composer';
import {
  providersSupportingAltText,
  providersSupportingFollowUpCommentAltText,
  providersSupportingGIFAltText,
} from '@/foundation/tables/networks';
import { shownKind } from '../kinds/kinds';

/** Where the tile stands. */
export interface TilePlace {
  provider?: Provider | null;
  /** The item belongs to a comment of any kind, and not to the post in the composer. */
  isFromFollowUpComments?: boolean;
  /** The small tile in the toolbar of a comment. */
  isComment?: boolean;
}

/** What the post in the composer allows its tiles. */
export interface TileRights {
  isLocked?: boolean;
  canEditThumbnail?: boolean;
  canUploadThumbnail?: boolean;
  isInstagramStory?: boolean;
}

export function tileRights(post: Pick<NewPostState, 'editMode' | 'customizations'>, place: TilePlace): TileRights {
  const { provider, isFromFollowUpComments, isComment } = place;
  if (!provider || isFromFollowUpComments || isComment) return {};
  const kind = shownKind(provider, post.customizations[provider] ?? post.customizations.default);
  const canUploadThumbnail = canUploadVideoThumbnail(provider, kind);
  return {
    isLocked: !mayChangeMedia(post),
    canEditThumbnail: canUploadThumbnail || canOnlyChangeVideoThumbnail(provider, kind),
    canUploadThumbnail,
    isInstagramStory: provider === 'instagram' && kind === 'story',
  };
}

export type TileAction = Exclude<MediaAction, 'editTitleAndDescription'>;

function takesAltText({ type }: Pick<Media, 'type'>, { provider, isFromFollowUpComments }: TilePlace) {
  const forPhotos = isFromFollowUpComments ? providersSupportingFollowUpCommentAltText : providersSupportingAltText;
  return (type === 'gif' ? providersSupportingGIFAltText : forPhotos).some(network => network === provider);
}

/** The rows of the item's sheet, in order. */
export function tileActions(media: Pick<Media, 'id' | 'type'>, place: TilePlace, rights: TileRights) {
  const { id, type } = media;
  const { provider, isComment } = place;
  // The photo editor and the tagging screen write into the post: a comment's item would not get their result.
  const isInPost = !place.isFromFollowUpComments && !isComment;
  const takesTags = provider === 'instagram' ? !rights.isInstagramStory : provider === 'twitter' && type === 'photo';

  const rows: (false | { action: TileAction; disabled?: boolean })[] = [
    isInPost && type === 'photo' && !String(id).startsWith('external') && { action: 'edit' },
    type === 'video' && { action: 'editThumbnail', disabled: !rights.canEditThumbnail },
    type !== 'video' && !isComment && { action: 'alternative_text', disabled: !takesAltText(media, place) },
    { action: 'remove' },
    isInPost && takesTags && { action: 'tag' },
  ];
  return rows.filter(row => row !== false);
}

/** A video shows the chosen frame only where the network takes the choice. It may have no frames at all. */
export function pictureOf(media: Media, { canEditThumbnail }: TileRights): string | undefined {
  const { type, thumbnail, path, thumbnails, default_thumbnail = 0 } = media;
  if (type !== 'video') return thumbnail ?? path;
  return (thumbnails?.[canEditThumbnail ? default_thumbnail : 0] ?? thumbnails?.[0])?.small;
}

export const showsAltBadge = ({ type, caption }: Media, { provider }: TilePlace) =>
  type === 'photo' && Boolean(caption) && providersSupportingAltText.some(network => network === provider);

export const hasTags = (media: Partial<Pick<Media, 'user_tags' | 'collaborator_tags' | 'product_tags'>>) =>
  [media.user_tags, media.collaborator_tags, media.product_tags].some(tags => tags?.length);

/** The video's frames, followed by the uploaded pictures among `images`, each its own preview. */
export function coverOf({ thumbnails }: Pick<Media, 'thumbnails'>, images: readonly string[], index: number) {
  const frames = thumbnails ?? [];
  const uploaded = images.slice(frames.length).map(image => ({ small: image, real: image }));
  return { thumbnails: [...frames, ...uploaded], default_thumbnail: index };
}
