// The tabs that choose among the kinds of a network's posts.
import type { PostKind, Provider, Version } from '@/foundation/records';
import { kindTraits, type OfferedKind } from '@/foundation/tables/networkTraits';
import { AppStrings, type TextKey } from '@/i18n';

export const kindTitles = {
  post: AppStrings.NEW_POST_POST,
  reel: AppStrings.NEW_POST_REEL,
  story: AppStrings.NEW_POST_STORY,
  video: AppStrings.NEW_POST_VIDEO,
  short: AppStrings.NEW_POST_SHORT,
  long_post: AppStrings.NEW_POST_LONG_POST,
  update: AppStrings.NEW_POST_UPDATE,
  photo: AppStrings.NEW_POST_PHOTO,
  event: AppStrings.NEW_POST_EVENT,
  offer: AppStrings.NEW_POST_OFFER,
} satisfies Record<OfferedKind, TextKey>;

/** The kind whose tab is shown: the first, where the version names none of them. None on a network without tabs. */
export function shownKind(provider: Provider, { details }: Version): PostKind | undefined {
  const kinds = kindTraits[provider]?.kinds;
  return kinds?.find(kind => kind === details?.type) ?? kinds?.[0];
}

/** Whether the version, as it stands, cannot be of that kind. */
export function isKindClosed(provider: Provider, kind: PostKind, { type, details }: Version, isPremium: boolean) {
  if (provider === 'instagram') return kind === 'post' && type === 'video';
  if (provider === 'twitter') return kind === 'long_post' && !isPremium;
  const hasLinkOrBackground = type === 'link' || type === 'carousel' || Boolean(details?.text_format_preset_id);
  return provider === 'facebook' && kind !== 'post' && hasLinkOrBackground;
}
