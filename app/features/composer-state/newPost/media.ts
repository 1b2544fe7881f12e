import {
  CHANGE_MEDIA_ORDER,
  NEW_POST_ADD_TAGS_FOR_MEDIA,
  NEW_POST_MEDIA_REMOVE,
  NEW_POST_SET_MEDIA_CAPTION,
  NEW_POST_SET_MEDIA_COVER,
  NEW_POST_USE_MEDIA,
} from '@/core/actionTypes';
import type { Media, Version, VersionMedia } from '@/foundation/records';
import { isSameItem, isUploading } from '@/foundation/rules/mediaItems';
import type {
  newPostAddTagsForMedia,
  newPostChangeMediaOrder,
  newPostSetMediaCaption,
  newPostSetMediaCover,
  newPostSetMediaRemove,
  newPostUseMedia,
} from '../actions/media';
import { isPictureOf, withCardAsText } from './cards';
import { changes, type Changes, type NewPostRules } from './changes';
import { finderOf, keeping, oneLess, replacing } from './items';
import { withoutCard } from './links';
import type { NewPostState } from './state';
import { changeEdited, changeVersions, changeWithCommon, editedVersion, isShared, withDetectedKind } from './versions';

function withAdded(state: NewPostState, first: Media, items: Media[]) {
  const caption = items.length === 1 && first.caption;
  return changeEdited(state, (version, provider) => {
    if (!state.customizing && !isShared(version, provider)) return undefined;
    const { text, media = [], ...rest } = { ...version, ...withCardAsText(version) };
    return { ...rest, type: first.type, text: text || caption || '', media: [...media, ...items] };
  });
}

/** The service's record of an edited photo lacks its tags and alternative text: each version keeps its own. */
function withReplaced(state: NewPostState, item: Media, index: number) {
  const inPlace = replacing(
    state,
    editedVersion(state).media?.[index],
    ({ caption, user_tags, collaborator_tags, product_tags }) => ({
      ...item,
      caption,
      user_tags,
      collaborator_tags,
      product_tags,
    }),
  );
  return changeEdited(state, version => {
    const fields = inPlace(version);
    return fields && { ...fields, type: item.type };
  });
}

function takeMedia(state: NewPostState, media: readonly Media[], index: number | null): Changes | undefined {
  // New records, so that two uses of the same picture can be told apart.
  const items = media.map(item => ({ ...item }));
  const [first] = items;
  if (!first) return undefined;

  const customizations = index === null ? withAdded(state, first, items) : withReplaced(state, first, index);
  const provider = state.customizingProvider;
  const edited = customizations[provider];
  if (edited?.type !== 'video' || provider === 'facebook') return { customizations };
  return { customizations: withDetectedKind(customizations, provider, edited.media?.[0]) };
}

function withoutItemInEdited(state: NewPostState, removed: VersionMedia) {
  return changeEdited(state, version => {
    const media = version.media?.filter(item => !isSameItem(item, removed));
    if (!media || media.length === version.media?.length) return undefined;
    return media.length > 0 ? { media } : { type: 'status', media };
  });
}

function withoutItemInAll(state: NewPostState, removed: VersionMedia) {
  const find = finderOf(state, removed);
  return changeVersions(state.customizations, version => {
    const position = find(version);
    return position !== undefined && version.media && keeping(version.media.filter((_, index) => index !== position));
  });
}

function withoutItem(state: NewPostState, removed: VersionMedia) {
  // A network without links shows only the card's picture: removing the picture removes the card.
  const link = editedVersion(state).link ?? state.customizations.default.link;
  if (link && isPictureOf(link, removed)) return withoutCard(state);
  return state.customizing ? withoutItemInEdited(state, removed) : withoutItemInAll(state, removed);
}

const remove = (state: NewPostState, removed: VersionMedia): Changes => ({
  customizations: withoutItem(state, removed),
  processingMedia: oneLess(state.processingMedia),
});

/** The named items swap places among themselves; what only this version holds stays where it is. */
function reordered(version: Version, finders: ReturnType<typeof finderOf>[]) {
  const { media } = version;
  const sources = [...new Set(finders.flatMap(find => find(version) ?? []))];
  if (!media || sources.length < 2) return undefined;
  const waiting = sources.flatMap(position => media[position] ?? []);
  return { media: media.map((item, position) => (sources.includes(position) && waiting.shift()) || item) };
}

/** For `changeVersions`: sets these fields of the chosen item, and no others. */
const setting = (state: NewPostState, chosen: VersionMedia, fields: Partial<Media>) =>
  replacing(state, chosen, item => (isUploading(item) ? item : { ...item, ...fields }));

export function mediaRules(on: NewPostRules) {
  on.action<typeof newPostUseMedia>(
    NEW_POST_USE_MEDIA,
    changes((state, { media, index }) => takeMedia(state, media, index)),
  );
  on.action<typeof newPostSetMediaRemove>(
    NEW_POST_MEDIA_REMOVE,
    changes((state, { mediaRemoved }) => remove(state, mediaRemoved)),
  );
  on.action<typeof newPostChangeMediaOrder>(
    CHANGE_MEDIA_ORDER,
    changes((state, { medias }) => {
      const finders = medias.map(item => finderOf(state, item));
      return { customizations: changeEdited(state, version => reordered(version, finders)) };
    }),
  );
  on.action<typeof newPostSetMediaCaption>(
    NEW_POST_SET_MEDIA_CAPTION,
    changes((state, { media, text }) => ({
      customizations: changeEdited(state, setting(state, media, { caption: text })),
    })),
  );
  on.action<typeof newPostSetMediaCover>(
    NEW_POST_SET_MEDIA_COVER,
    changes((state, { media, cover: { thumbnails, default_thumbnail } }) => ({
      customizations: changeEdited(state, setting(state, media, { thumbnails, default_thumbnail })),
    })),
  );
  on.action<typeof newPostAddTagsForMedia>(
    NEW_POST_ADD_TAGS_FOR_MEDIA,
    changes((state, { media, provider, ...tags }) => ({
      customizations: changeWithCommon(state.customizations, provider, setting(state, media, tags)),
    })),
  );
}
