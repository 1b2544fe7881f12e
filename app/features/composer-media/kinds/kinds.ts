// The networks that publish posts of several kinds, and the tabs that choose among them.
import type { PostKind, Provider, Version } from '@/foundation/records';
import type { ByProvider } from '@/foundation/tables/networks';
import { AppStrings, type TextKey } from '@/i18n';

interface KindTab {
  key: PostKind;
  title: TextKey;
}

const post: KindTab = { key: 'post', title: AppStrings.NEW_POST_POST };
const withStories: KindTab[] = [
  post,
  { key: 'reel', title: AppStrings.NEW_POST_REEL },
  { key: 'story', title: AppStrings.NEW_POST_STORY },
];

export const kindTabs: ByProvider<readonly KindTab[]> = {
  instagram: withStories,
  facebook: withStories,
  youtube: [
    { key: 'video', title: AppStrings.NEW_POST_VIDEO },
    { key: 'short', title: AppStrings.NEW_POST_SHORT },
  ],
  twitter: [post, { key: 'long_post', title: AppStrings.NEW_POST_LONG_POST }],
  google: [
    { key: 'update', title: AppStrings.NEW_POST_UPDATE },
    { key: 'photo', title: AppStrings.NEW_POST_PHOTO },
    { key: 'event', title: AppStrings.NEW_POST_EVENT },
    { key: 'offer', title: AppStrings.NEW_POST_OFFER },
  ],
};

/** The kind whose tab is shown: the first, where the version names none of them. None on a network without tabs. */
export function shownKind(provider: Provider, { details }: Version): PostKind | undefined {
  const tabs = kindTabs[provider];
  return (tabs?.find(({ key }) => key === details?.type) ?? tabs?.[0])?.key;
}

/** Whether the version, as it stands, cannot be of that kind. */
export function isKindClosed(provider: Provider, kind: PostKind, { type, details }: Version, isPremium: boolean) {
  if (provider === 'instagram') return kind === 'post' && type === 'video';
  if (provider === 'twitter') return kind === 'long_post' && !isPremium;
  const hasLinkOrBackground = type === 'link' || type === 'carousel' || Boolean(details?.text_format_preset_id);
  return provider === 'facebook' && kind !== 'post' && hasLinkOrBackground;
}
