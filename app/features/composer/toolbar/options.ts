// The options of a post: which are offered, which are set, and why one cannot be used now.
import { isPublished, takesSignature, type NewPostState } from '@/features/composer-state';
import type { IconName } from '@/foundation/icons';
import type { Network } from '@/foundation/records';
import type { newPostOptions } from '@/foundation/tables/composer';
import { locationsProvider, providersWith } from '@/foundation/tables/networks';
import { accountTraits } from '@/foundation/tables/networkTraits';
import { AppStrings, type TextKey } from '@/i18n';

export type OptionName = Exclude<keyof typeof newPostOptions, 'bookmark' | 'emoji' | 'preview'>;

interface Option {
  name: OptionName;
  title: TextKey;
  icon: IconName;
  isShown?: (post: NewPostState) => boolean;
  isSet?: (post: NewPostState) => boolean;
}

const withAlbums = providersWith(accountTraits, ({ albums }) => albums !== 'none');

const savedState = (post: NewPostState) => post.customizations.default.state;
const isNew = (post: NewPostState) => !post.editMode;
const isUnpublished = (post: NewPostState) => !isPublished(post);
const hasEntries = (map: object | undefined) => Object.keys(map ?? {}).length > 0;

const hasMedia = ({ selectedProviders, customizations }: NewPostState) =>
  selectedProviders.some(network => ['photo', 'video', 'gif'].includes(customizations[network]?.type ?? ''));

const options: readonly Option[] = [
  { name: 'aiAssist', title: AppStrings.NEW_POST_AI_ASSIST, icon: 'sparkles' },
  { name: 'hashtag', title: AppStrings.NEW_POST_HASHTAGS, icon: 'hash' },
  { name: 'labels', title: AppStrings.NEW_POST_LABELS, icon: 'tag' },
  {
    name: 'location',
    title: AppStrings.NEW_POST_LOCATION,
    icon: 'mapPin',
    isShown: post => locationsProvider.some(entry => entry.supportedProviders.includes(post.customizingProvider)),
    isSet: post => hasEntries(post.locations),
  },
  {
    name: 'mediaOptions',
    title: AppStrings.NEW_POST_MEDIA_OPTIONS,
    icon: 'images',
    isShown: post =>
      isNew(post) || (isUnpublished(post) && post.selectedProviders.some(network => withAlbums.includes(network))),
    isSet: post =>
      hasMedia(post) && post.selectedAccounts.some(account => account.selectedWatermark || account.selectedAlbumId),
  },
  {
    name: 'signature',
    title: AppStrings.NEW_POST_SIGNATURES,
    icon: 'signature',
    isShown: isNew,
    isSet: post => post.selectedAccounts.some(account => account.selectedSignature),
  },
  {
    name: 'followUpComments',
    title: AppStrings.NEW_POST_FOLLOW_UP_COMMENTS,
    icon: 'messageCircle',
    isShown: post => isNew(post) || savedState(post) === 'scheduled' || savedState(post) === 'draft',
    isSet: post => post.selectedAccounts.some(({ id }) => post.followUpComments?.[id]?.length),
  },
  {
    name: 'autoShare',
    title: AppStrings.NEW_POST_AUTO_SHARE,
    icon: 'share2',
    isShown: isUnpublished,
    isSet: post => Boolean(post.autoshare),
  },
  {
    name: 'autoDelete',
    title: AppStrings.NEW_POST_AUTO_DELETE,
    icon: 'trash',
    isShown: isUnpublished,
    isSet: post => hasEntries(post.autoDelete),
  },
  {
    name: 'delayBetweenAccounts',
    title: AppStrings.NEW_POST_DELAY_BETWEEN_ACCOUNTS,
    icon: 'timer',
    isShown: isNew,
    isSet: post => post.hasDelay,
  },
];

export interface OptionEntry extends Pick<Option, 'name' | 'title' | 'icon'> {
  isSet: boolean | undefined;
  /** Else it is listed in the sheet behind "Add". */
  isInRow: boolean;
}

/** For a row with room for `places` icons. "Add" takes the first place, and options that are not shown count too. */
export function optionEntries(post: NewPostState, places: number): OptionEntry[] {
  const isThread = post.selectedAccounts.length === 1 && post.selectedProviders[0] === 'mastodon';
  return options.flatMap(({ name, title, icon, isShown, isSet }, index) => {
    if (isShown && !isShown(post)) return [];
    return {
      name,
      title: isThread && name === 'followUpComments' ? AppStrings.NEW_POST_THREAD_MAKER : title,
      icon,
      isSet: isSet?.(post),
      isInRow: index + 1 < places,
    };
  });
}

/** Why the option cannot be used with this post. */
export function refusalOf(name: OptionName, post: NewPostState): TextKey | undefined {
  const { selectedAccounts: accounts, selectedProviders, customizations } = post;
  const isOnlyStoryOn = (network: Network) =>
    selectedProviders.every(selected => selected === network) && customizations[network]?.details?.type === 'story';

  switch (name) {
    case 'signature':
      if (accounts.length === 0) return AppStrings.NEW_POST_NO_ACCOUNT_SELECTED;
      return accounts.some(takesSignature) ? undefined : AppStrings.NEW_POST_SIGNATURES_NOT_SUPPORTED;
    case 'mediaOptions':
      if (accounts.length === 0) return AppStrings.NEW_POST_NO_ACCOUNT_SELECTED;
      return hasMedia(post) ? undefined : AppStrings.NEW_POST_UPLOAD_MEDIA_FIRST;
    case 'delayBetweenAccounts':
      return accounts.length < 2 ? AppStrings.NEW_POST_TWO_OR_MORE_ACCOUNTS_SELECTED : undefined;
    case 'autoShare':
      if (accounts.length === 0) return AppStrings.NEW_POST_AT_LEAST_ONE_ACCOUNT_SELECTED;
      if (isOnlyStoryOn('instagram')) return AppStrings.NEW_POST_AUTOSHARE_DOES_NOT_SUPPORT_INSTAGRAM;
      return isOnlyStoryOn('facebook') ? AppStrings.NEW_POST_AUTOSHARE_DOES_NOT_SUPPORT_FACEBOOK : undefined;
    case 'followUpComments':
    case 'autoDelete':
      return accounts.length === 0 ? AppStrings.NEW_POST_AT_LEAST_ONE_ACCOUNT_SELECTED : undefined;
    default:
      return undefined;
  }
}
