import type { Post } from '@/foundation/records';
import { mediaThumbnailUri } from '@/foundation/rules/thumbnails';
import { fbPresetImageURL } from '@/foundation/tables/facebookBackgrounds';

export const hasThumbnail = ({ type, details }: Post) =>
  type === 'status' ? Boolean(details?.text_format_preset_id) : type !== 'poll';

export function thumbnailOf(post: Post) {
  const presetId = post.details?.text_format_preset_id;
  return presetId ? fbPresetImageURL(presetId) : mediaThumbnailUri(post);
}

export function thumbnailBadgeOf({ account, type, details }: Post) {
  if (account?.provider === 'google')
    return details?.type === 'offer' || details?.type === 'event' ? details.type : undefined;
  return type === 'video' || type === 'link' || type === 'gif' ? type : undefined;
}
