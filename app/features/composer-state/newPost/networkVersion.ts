// The version that a network starts with when one of its accounts is selected.
import type { Account, Customizations, PostDetails, Provider, Version, VersionMedia } from '@/foundation/records';
import { getCorrectDuration } from '@/foundation/rules/composerOptions';
import { isSameItem, isUploading } from '@/foundation/rules/mediaItems';
import { charLimit } from '@/foundation/tables/limits';
import { providersSupportingPolls } from '@/foundation/tables/networks';
import { kindTraits } from '@/foundation/tables/networkTraits';
import { parseMarkup } from '@/foundation/text';
import { keepMarkup } from '@/foundation/text/doc';
import type { NewPostState } from './state';
import { changeVersions, withDetectedKind } from './versions';

function firstDetails(
  { provider, verified }: Account,
  { text = '' }: Version,
  previous?: Version,
): PostDetails | undefined {
  if (provider === 'twitter') {
    return { ...previous?.details, type: verified && text.length > charLimit().twitter ? 'long_post' : 'post' };
  }
  if (previous) return previous.details;
  const { kinds: [kind] = [], byHand } = kindTraits[provider] ?? {};
  return kind && byHand !== 'none' ? { type: kind, reminder: false } : undefined;
}

/** The common item carries the tags that were saved last, which may name the people of another network. */
function withOwnTags(item: VersionMedia, previous?: Version): VersionMedia {
  if (isUploading(item)) return item;
  const own = previous?.media?.find(other => isSameItem(other, item));
  const { user_tags = [], collaborator_tags = [], product_tags = [] } = own ?? {};
  return { ...item, user_tags, collaborator_tags, product_tags };
}

/** TikTok's options outlive the account that they were chosen for, and the present one may forbid some. */
export const withinCreatorInfo = (versions: Customizations, { creator_info: info }: Account) =>
  changeVersions(versions, ({ details }, provider) => {
    const forbidden = (['comment', 'duet', 'stitch'] as const).filter(
      option => details?.[option] && info?.[`${option}_disabled`],
    );
    if (provider !== 'tiktok' || forbidden.length === 0) return undefined;
    return { details: { ...details, ...Object.fromEntries(forbidden.map(option => [option, false])) } };
  });

/**
 * A mention means something only on its author's network. The others get the name, and the common page knows no markup.
 * Without a provider: what all networks share.
 */
export function textFor(provider: Provider | undefined, text: string | null | undefined, author: Provider | undefined) {
  const parts = parseMarkup(text).map(({ data, partType, text: name }) => {
    const isKept = provider === author || (partType === 'shortcode' && provider !== 'default');
    return data && isKept ? data.original : name;
  });
  return parts.join('');
}

type Post = Pick<NewPostState, 'customizations' | 'customizing' | 'marked'>;

/** The common text with the markup that it lacks, and with what the network's own text has besides. */
function markedText({ customizations, marked }: Post, provider: Provider) {
  const shared = keepMarkup(textFor(provider, marked?.text, marked?.author), customizations.default.text ?? '');
  return keepMarkup(customizations[provider]?.text ?? '', shared);
}

/**
 * While customizing, what was written for the network stays. Otherwise only the details, the title, the tags and the
 * text's markup remain of its previous version.
 */
export function withVersionFor(post: Post, account: Account): Customizations {
  const { provider } = account;
  const { customizations: versions, customizing } = post;
  const { default: common, [provider]: previous } = versions;
  if (customizing && previous) {
    const details = firstDetails(account, previous, previous);
    return withinCreatorInfo({ ...versions, [provider]: { ...previous, details } }, account);
  }

  const version: Version = {
    ...common,
    text: markedText(post, provider),
    media: common.media?.map(item => withOwnTags(item, previous)),
    details: firstDetails(account, common, previous),
    title: previous?.title,
  };
  if (common.type === 'poll') {
    if (providersSupportingPolls.includes(provider)) version.duration = getCorrectDuration(provider, common.duration);
    else version.type = 'status';
  }
  if (version.sublinks) {
    version.link = undefined;
    if ((previous?.sublinks?.length ?? 0) > 1) version.type = 'carousel';
  }

  const built = withinCreatorInfo({ ...versions, [provider]: version }, account);
  return version.type === 'video' ? withDetectedKind(built, provider, version.media?.[0]) : built;
}
