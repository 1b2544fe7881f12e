// The version that a network starts with when one of its accounts is selected.
import type { Account, Customizations, Post, PostDetails, Provider, Version, VersionMedia } from '@/foundation/records';
import { getCorrectDuration } from '@/foundation/rules/composerOptions';
import { isSameItem, isUploading } from '@/foundation/rules/mediaItems';
import { charLimit } from '@/foundation/tables/limits';
import { providersSupportingPolls } from '@/foundation/tables/networks';
import { kindTraits } from '@/foundation/tables/networkTraits';
import { markupToPlainText, parseMarkup } from '@/foundation/text';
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

/** A mention means something only on the network that the saved post was made for. The others get the name. */
export function textOfReused({ text, account }: Post, provider: Provider) {
  if (provider === 'default') return markupToPlainText(text);
  const isSource = provider === account?.provider;
  const shown = parseMarkup(text).map(part =>
    part.partType === 'mention' && !isSource ? part.text : (part.data?.original ?? part.text),
  );
  return shown.join('');
}

/** Of the network's previous version only details, title and tags remain. */
export function withVersionFor(
  { customizations: versions, reusedPost }: Pick<NewPostState, 'customizations' | 'reusedPost'>,
  account: Account,
): Customizations {
  const { provider } = account;
  const { default: common, [provider]: previous } = versions;
  const version: Version = {
    ...common,
    text: reusedPost ? keepMarkup(textOfReused(reusedPost, provider), common.text ?? '') : common.text,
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
