import type { Customizations, Provider, SelectedAccount, Version } from '@/foundation/records';
import { isPhotoOrVideo, versionEntries } from '@/foundation/rules/versions';
import { blankPostsProviders, providerSupportingGifs, type ByProvider } from '@/foundation/tables/networks';
import type { MediaNetwork } from '@/foundation/tables/networkTraits';
import type { PostAction } from '@/foundation/tables/postActions';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, type TextKey, type Translate } from '@/i18n';

type Accounts = readonly Pick<SelectedAccount, 'provider' | 'selectedAlbumId'>[];

type MediaRule = (version: Version, accounts: Accounts) => TextKey | false;

const mediaRules: ByProvider<MediaRule> = {
  pinterest(version, accounts) {
    const lacksBoard = accounts.some(({ provider, selectedAlbumId }) => provider === 'pinterest' && !selectedAlbumId);
    return (!isPhotoOrVideo(version) || lacksBoard) && AppStrings.NEW_POST_PINTEREST_PINS_REQUIRE_MEDIA_AND_BOARD;
  },
  instagram: ({ type }) =>
    (type === 'status' || type === 'link') && AppStrings.NEW_POST_UPLOAD_AT_LEAST_ONE_MEDIA_FOR_INSTAGRAM,
  youtube: ({ type }) => type !== 'video' && AppStrings.NEW_POST_UPLOAD_VIDEO_FOR_YOUTUBE,
  tiktok: version => !isPhotoOrVideo(version) && AppStrings.NEW_POST_UPLOAD_MEDIA_FOR_TIKTOK,
} satisfies Record<MediaNetwork, MediaRule>;

/** What one network's own rules object to. */
export function getProviderErrors(
  provider: Provider,
  version: Version,
  accounts: Accounts,
  translate: Translate,
): string[] {
  const error = mediaRules[provider]?.(version, accounts);
  return error ? [translate(error)] : [];
}

const drafts: readonly PostAction[] = ['draft', 'draft_private', 'draft_public'];

const isPollWithoutText = (version: Version | undefined) => version?.type === 'poll' && !version.text;

/**
 * The messages for everything that keeps a post from being submitted; none if it can go. Unsuitable media, too many
 * media and too long texts are not checked here, but while the post is being written.
 */
export function validatePost(
  versions: Customizations,
  accounts: Accounts,
  action: PostAction,
  translate: Translate,
): string[] {
  const errors: string[] = [];
  const entries = versionEntries(versions).filter(([provider]) => provider !== 'default');
  const { google, mastodon, twitter } = versions;

  if (accounts.length === 0 && !drafts.includes(action)) {
    errors.push(translate(AppStrings.NEW_POST_PLEASE_SELECT_AN_ACCOUNT));
  }

  const refusingGifs = entries
    .filter(([provider, { type }]) => type === 'gif' && !providerSupportingGifs.includes(provider))
    .map(([provider]) => humanizeSocialNetworkName(provider));
  if (refusingGifs.length > 0) {
    errors.push(translate(AppStrings.NEW_POST_GIFS_ARE_NOT_ALLOWED) + refusingGifs.join(', '));
  }

  if (google?.type === 'video') {
    errors.push(translate(AppStrings.NEW_POST_GOOGLE_MY_BUSINESS_VIDEOS_NOT_SUPPORTED));
  }
  if (google?.details?.type === 'photo' && !google.media?.length) {
    errors.push(translate(AppStrings.NEW_POST_UPLOAD_PHOTO_FOR_GMB));
  }
  if (isPollWithoutText(mastodon) || isPollWithoutText(twitter)) {
    errors.push(translate(AppStrings.NEW_POST_ADD_TEXT_FOR_POLLS_ON_MASTODON_TWITTER));
  }

  for (const [provider, version] of entries) {
    if (version.type === 'status' && version.text === '' && !blankPostsProviders.includes(provider)) {
      errors.push(translate(AppStrings.NEW_POST_STATUS_UPDATES_CANT_BE_BLANK));
    }
    errors.push(...getProviderErrors(provider, version, accounts, translate));
  }
  return errors;
}
