// How a link's card looks in the version of each network.
import type { Customizations, PostLink, Provider, Version, VersionMedia } from '@/foundation/records';
import {
  providersSupportingLinkEdit,
  providersThatShouldRemoveLinkFromText,
  providerSupportingLinks,
} from '@/foundation/tables/networks';
import { extractUrls } from '@/foundation/text';
import { handleLinkToMedia } from './linkMedia';
import { changeVersions, isShared } from './versions';

/** Keeps what the service first gave beside what the user may edit. */
export function storedCard(link: PostLink): PostLink {
  const images = link.images ?? [];
  return {
    ...link,
    images,
    original_title: link.title,
    original_description: link.description,
    original_images: images,
    original_default_image: link.default_image,
  };
}

/** The card of a saved post may come without its original values. */
const uneditedCard = (link: PostLink): PostLink =>
  link.original_images
    ? {
        ...link,
        title: link.original_title,
        description: link.original_description,
        images: link.original_images,
        default_image: link.original_default_image,
      }
    : link;

/** A network that takes no links gets the card's first picture. */
export function asPicturePost(version: Version, provider: Provider, link: PostLink) {
  const versions: Customizations = { default: version, [provider]: version };
  handleLinkToMedia(link, versions, provider);
  return versions[provider];
}

/** A card never takes the place of media. */
export const takesCards = (version: Version, provider: Provider) =>
  isShared(version, provider) && !version.media?.length;

/** A version's fields once it has taken over the common version's card. */
export function withCommonCard(version: Version, provider: Provider, link: PostLink): Partial<Version> | undefined {
  if (provider === 'default') return undefined;
  if (!providerSupportingLinks.includes(provider))
    return { ...asPicturePost(version, provider, link), sublinks: undefined };
  if (provider === 'facebook' && version.sublinks) return { type: 'carousel', link: undefined };
  return {
    type: 'link',
    link: providersSupportingLinkEdit.includes(provider) ? link : uneditedCard(link),
    sublinks: undefined,
  };
}

/** Gives the common version's card to every version that takes cards, except where the user has removed it. */
export function withSharedCard(versions: Customizations) {
  const { type, link } = versions.default;
  if (type !== 'link' || !link) return versions;
  return changeVersions(
    versions,
    (version, provider) =>
      takesCards(version, provider) &&
      !version.blackListedLinks?.includes(link.url) &&
      withCommonCard(version, provider, link),
  );
}

/** Takes the card's address off the end of the text for networks that append it themselves: it would be there twice. */
export function textWithLink(network: Provider, text: string, { original_url }: PostLink) {
  const trimmed = text.trimEnd();
  if (!original_url || !providersThatShouldRemoveLinkFromText.includes(network) || !trimmed.endsWith(original_url))
    return text;
  return trimmed.slice(0, -original_url.length).trimEnd();
}

/** Adds the card's address to the text if it is missing: `textWithLink` may have taken it off. */
const withAddress = (text: string, { url, original_url }: PostLink) =>
  extractUrls(text).some(address => address === url || address === original_url)
    ? text
    : text + (/\S$/.test(text) ? ' ' : '') + url;

/** For a version that gets something that excludes a card, such as media: the card's address returns to the text. */
export const withCardAsText = ({ type, link, text = '' }: Version): Partial<Version> | undefined =>
  type === 'link' && link
    ? { type: 'status', text: withAddress(text, link), link: undefined, sublinks: undefined }
    : undefined;

export const isPictureOf = ({ images, original_images }: PostLink, { thumbnail }: VersionMedia) =>
  thumbnail !== undefined && (thumbnail === images?.[0] || thumbnail === original_images?.[0]);
