// The version that a network starts with when one of its accounts is selected.
import type { Account, Customizations, PostDetails, Provider, Version, VersionMedia } from '@/foundation/records';
import { getCorrectDuration } from '@/foundation/rules/composerOptions';
import { isSameItem, isUploading } from '@/foundation/rules/mediaItems';
import { charLimit } from '@/foundation/tables/limits';
import { providersSupportingPolls } from '@/foundation/tables/networks';
import { kindTraits } from '@/foundation/tables/networkTraits';
import { parseMarkup } from '@/foundation/text';
import { keepMarkup } from '@/foundation/text/doc';
import { ownDetailsOf } from './accountMaps';
import { withCommonCard } from './cards';
import type { NewPostState } from './state';
import { allVersions, changeVersions, isCustomized, isShared, withDetectedKind } from './versions';

/** The details of the network's previous version, or else its first ones. X's kind follows the text's length. */
function detailsFor(
  { provider, verified }: Account,
  { text = '' }: Version,
  previous?: Version,
): PostDetails | undefined {
  if (provider === 'twitter') {
    return { ...previous?.details, type: verified && text.length > charLimit().twitter ? 'long_post' : 'post' };
  }
  if (previous?.details) return previous.details;
  const { kinds: [kind] = [], byHand } = kindTraits[provider] ?? {};
  return kind && byHand !== 'none' ? { type: kind, reminder: false } : undefined;
}

/** The common item has the tags that were saved last, perhaps for another network. `previous` has the right ones. */
function withOwnTags(item: VersionMedia, previous?: Version): VersionMedia {
  if (isUploading(item)) return item;
  const own = previous?.media?.find(other => isSameItem(other, item));
  const { user_tags = [], collaborator_tags = [], product_tags = [] } = own ?? {};
  return { ...item, user_tags, collaborator_tags, product_tags };
}

/** Turns off interactions that the TikTok account forbids, and clears a privacy level that it doesn't offer. */
export const withinCreatorInfo = (versions: Customizations, { creator_info: info }: Account) =>
  changeVersions(versions, ({ details }, provider) => {
    if (provider !== 'tiktok' || !details || !info) return undefined;
    const { privacy_level_options: levels } = info;
    const forbidden = (['comment', 'duet', 'stitch'] as const).filter(
      option => details[option] && info[`${option}_disabled`],
    );
    const privacy = levels.find(level => level === details.privacy);
    if (privacy === details.privacy && forbidden.length === 0) return undefined;
    return { details: { ...details, privacy, ...Object.fromEntries(forbidden.map(option => [option, false])) } };
  });

/**
 * The text as `provider` gets it. Mentions work only on `author`, the network that they were written for; others get
 * the plain name. The common page has no markup at all. Without a `provider`: what all networks share.
 */
export function textFor(provider: Provider | undefined, text: string | null | undefined, author: Provider | undefined) {
  const parts = parseMarkup(text).map(({ data, partType, text: name }) => {
    const isKept = provider === author || (partType === 'shortcode' && provider !== 'default');
    return data && isKept ? data.original : name;
  });
  return parts.join('');
}

/** Gives the version the details that were kept for this account, in place of those of an account that has left. */
function withOwnDetails({ selectedAccounts, ownDetails }: NewPostState, { id, provider }: Account, version: Version) {
  const { details } = version;
  if (!details && !ownDetails[id]) return version;
  const isJoining = selectedAccounts.some(other => other.provider === provider);
  // TikTok's page turns comments on. But with a privacy level already set, nothing makes the user open that page.
  const first = provider === 'tiktok' ? { privacy: details?.privacy, comment: true } : undefined;
  const own = ownDetailsOf(ownDetails[id] ?? first, isJoining ? details : undefined);
  return { ...version, details: { ...details, ...own } };
}

/** The common text with its markup restored, from `marked` and from the network's previous text. */
function markedText({ customizations, marked }: NewPostState, provider: Provider, previous?: Version) {
  const shared = keepMarkup(textFor(provider, marked?.text, marked?.author), customizations.default.text ?? '');
  return keepMarkup(previous?.text ?? '', shared);
}

const withoutBackground = (details?: PostDetails) => details && { ...details, text_format_preset_id: undefined };

/** The common version as the network can show it, with the details, the title and the tags of its previous one. */
function commonVersionFor(post: NewPostState, account: Account, previous?: Version): Version {
  const { provider } = account;
  const { default: common } = post.customizations;
  const version: Version = {
    ...common,
    text: markedText(post, provider, previous),
    media: common.media?.map(item => withOwnTags(item, previous)),
    details: withoutBackground(detailsFor(account, common, previous)),
    title: previous?.title,
  };
  if (common.type === 'poll') {
    return providersSupportingPolls.includes(provider)
      ? { ...version, duration: getCorrectDuration(provider, common.duration) }
      : { ...version, type: 'status' };
  }
  if (common.type === 'link' && common.link) return { ...version, ...withCommonCard(version, provider, common.link) };
  return version;
}

/**
 * While customizing, the network keeps the version that was written for it, or gets it back. Otherwise it gets the
 * common version; but a version with a poll or a text background of its own takes over only the text.
 */
export function withVersionFor(post: NewPostState, account: Account): Customizations {
  const { provider } = account;
  const previous = allVersions(post)[provider];
  const withVersion = (version: Version) =>
    withinCreatorInfo({ ...post.customizations, [provider]: withOwnDetails(post, account, version) }, account);

  const isOwn = isCustomized(post) || (!post.setAside[provider] && previous && !isShared(previous, provider));
  if (previous && isOwn) {
    const text = isCustomized(post) ? previous.text : markedText(post, provider, previous);
    return withVersion({ ...previous, text, details: detailsFor(account, { ...previous, text }, previous) });
  }
  const version = commonVersionFor(post, account, previous);
  const built = withVersion(version);
  return version.type === 'video' ? withDetectedKind(built, provider, version.media?.[0]) : built;
}
