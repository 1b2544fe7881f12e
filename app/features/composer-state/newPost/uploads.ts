import {
  INCREMENT_PROCESSING_MEDIA,
  INCREMENT_SELECTED_MEDIA,
  NEW_POST_MEDIA_ERROR,
  NEW_POST_MEDIA_PROGRESS,
  NEW_POST_MEDIA_START,
  NEW_POST_MEDIA_UPLOAD,
  UPDATE_PROCESSING_MEDIA,
} from '@/core/actionTypes';
import type { Media, Provider, UploadInfo, Version, VersionMedia } from '@/foundation/records';
import { isUploading } from '@/foundation/rules/mediaItems';
import type {
  newPostSetMediaProgress,
  newPostSetMediaStart,
  newPostSetMediaUpload,
  newPostSetMediaUploadError,
  updateProcessingMedia,
} from '../actions/uploads';
import { withCardAsText } from './cards';
import { changes, storePayload, type Changes, type NewPostRules } from './changes';
import { keeping, oneLess, replacing } from './items';
import type { NewPostState } from './state';
import { allVersions, changeVersions, editedVersion, isShared, withDetectedKind } from './versions';

const belongsTo = (upload: UploadInfo) => (item: VersionMedia) => item.uploadInfo?.uploadId === upload.uploadId;

const holds = ({ media }: Version, upload: UploadInfo) => media?.some(belongsTo(upload)) ?? false;

const networkOf = (state: NewPostState, upload: UploadInfo) => upload.metadata?.provider ?? state.customizingProvider;

const withPlaceholder = (version: Version, uploadInfo: UploadInfo): Partial<Version> => ({
  ...withCardAsText(version),
  type: uploadInfo.mediaType,
  media: [...(version.media ?? []), { uploadInfo }],
});

function start(state: NewPostState, uploadInfo: UploadInfo, index: number | null): Changes {
  const replaced = index === null ? undefined : editedVersion(state).media?.[index];
  const inPlace = replacing(state, replaced, () => ({ uploadInfo }));
  const customizations = changeVersions(state.customizations, (version, provider) => {
    const isReached = state.customizing ? provider === networkOf(state, uploadInfo) : isShared(version, provider);
    if (!isReached) return undefined;
    if (index === null) return withPlaceholder(version, uploadInfo);
    const fields = inPlace(version);
    return fields && { ...fields, type: uploadInfo.mediaType };
  });
  return { customizations };
}

function progress(state: NewPostState, uploadInfo: UploadInfo): Changes | undefined {
  if (uploadInfo.failed) return undefined;
  const network = networkOf(state, uploadInfo);
  const isWaiting = (item: VersionMedia) => belongsTo(uploadInfo)(item) && isUploading(item);
  // While customizing, an upload begins in its network's version alone. Its first progress brings it into the common
  // one.
  const joinsNow = (version: Version, provider: Provider) =>
    state.customizing &&
    (provider === 'default' || provider === network || (network === 'default' && isShared(version, provider)));

  // The upload goes on when its network leaves the post.
  const customizations = changeVersions(allVersions(state), (version, provider) => {
    if (!holds(version, uploadInfo)) return joinsNow(version, provider) && withPlaceholder(version, uploadInfo);
    return (
      version.media?.some(isWaiting) && { media: version.media.map(item => (isWaiting(item) ? { uploadInfo } : item)) }
    );
  });
  return { customizations };
}

/** Reaches all versions that hold the placeholder by now: a network selected meanwhile has copied it. */
function withAnswer(state: NewPostState, uploadInfo: UploadInfo, records: Media[]) {
  const items = records.map(record => ({ ...record, uploadInfo }));
  const [first] = items;
  const versions = changeVersions(allVersions(state), version => {
    if (!version.media || !holds(version, uploadInfo)) return undefined;
    const media = version.media.flatMap<VersionMedia>(item => (belongsTo(uploadInfo)(item) ? items : item));
    return first ? { type: first.type, media } : keeping(media);
  });
  return holds(editedVersion(state), uploadInfo)
    ? withDetectedKind(versions, state.customizingProvider, first)
    : versions;
}

export function uploadRules(on: NewPostRules) {
  on.action<typeof newPostSetMediaStart>(
    NEW_POST_MEDIA_START,
    // A pick that is cancelled must leave the versions as they were.
    changes((state, { uploadInfo, index }) =>
      uploadInfo.isPick ? { pick: uploadInfo } : start(state, uploadInfo, index),
    ),
  );
  on.action<typeof newPostSetMediaProgress>(
    NEW_POST_MEDIA_PROGRESS,
    changes((state, { uploadInfo }) => progress(state, uploadInfo)),
  );
  on.action<typeof newPostSetMediaUpload>(
    NEW_POST_MEDIA_UPLOAD,
    changes(
      (state, { uploadInfo, response }) =>
        response && { customizations: withAnswer(state, uploadInfo, [response].flat()) },
    ),
  );
  on.action<typeof newPostSetMediaUploadError>(
    NEW_POST_MEDIA_ERROR,
    changes((state, { uploadInfo }) => {
      if (uploadInfo.isPick) return state.pick?.uploadId === uploadInfo.uploadId ? { pick: undefined } : undefined;
      return {
        customizations: withAnswer(state, uploadInfo, []),
        processingMedia: oneLess(state.processingMedia),
      };
    }),
  );

  on.action<typeof updateProcessingMedia>(UPDATE_PROCESSING_MEDIA, storePayload);
  on.action(INCREMENT_SELECTED_MEDIA, state => void (state.processingMedia.selected += 1));
  on.action([INCREMENT_PROCESSING_MEDIA, NEW_POST_MEDIA_UPLOAD], state => void (state.processingMedia.pending += 1));
}
