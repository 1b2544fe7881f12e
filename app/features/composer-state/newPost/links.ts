import { NEW_POST_ADD_LINK, NEW_POST_ADD_SUBLINK, NEW_POST_EDIT_LINK, NEW_POST_LINK_REMOVE } from '@/core/actionTypes';
import type { Customizations, PostLink, Provider, Version } from '@/foundation/records';
import { providersSupportingLinkEdit, providerSupportingLinks } from '@/foundation/tables/networks';
import { extractUrls } from '@/foundation/text';
import { getUrlOptions } from '@/foundation/utils/links';
import type { newPostAddLink, newPostAddSublink, newPostEditLink, newPostRemoveLink } from '../actions/links';
import { asPicturePost, isPictureOf, storedCard, takesCards, textWithLink } from './cards';
import { changes, type NewPostRules } from './changes';
import { keeping } from './items';
import type { LinkRequest, NewPostState } from './state';
import { changeVersions, changeWithCommon, editedVersion } from './versions';

const showsCards = (version: Version | undefined) => version?.type === 'link' || version?.type === 'carousel';

/** The network's version shows the cards; the common one shows the first and keeps the list for further accounts. */
const withCarousel = (versions: Customizations, network: Provider, sublinks: PostLink[]) =>
  changeWithCommon(versions, network, (_version, provider) =>
    provider === 'default'
      ? { type: 'link', link: sublinks[0], sublinks }
      : { type: 'carousel', link: undefined, sublinks },
  );

function withSublink(versions: Customizations, provider: Provider, added: PostLink) {
  const { type, link, sublinks = [] } = versions[provider] ?? {};
  // A saved carousel may carry its first card as `link` too.
  const cards = link && type !== 'carousel' ? [link] : sublinks;
  return withCarousel(versions, provider, [...cards, { ...added }]);
}

function withCard(versions: Customizations, asked: LinkRequest, link: PostLink) {
  if (asked.provider === 'facebook' && showsCards(versions.facebook)) return withSublink(versions, 'facebook', link);

  return changeVersions(versions, (version, provider) => {
    const wasEdited = !asked.customizing || provider === asked.provider;
    if (!wasEdited || !takesCards(version, provider)) return undefined;
    if (!providerSupportingLinks.includes(provider)) return asPicturePost(version, provider, link);
    return { type: 'link', link, text: textWithLink(asked.provider, version.text ?? '', link) };
  });
}

function withEditedCard(
  { customizations, customizing }: NewPostState,
  edited: Provider,
  link: PostLink,
  index: number,
) {
  const { type, sublinks } = customizations[edited] ?? {};
  const isCommonPage = edited === 'default';
  // Of a carousel, the common page shows only the first card.
  const cards =
    (type === 'carousel' || isCommonPage) && sublinks?.map((card, place) => (place === index ? link : card));

  return changeVersions(customizations, (version, provider) => {
    if (cards && provider === 'default') return { sublinks: cards, link: cards[0] };
    if (cards && version.type === 'carousel') return { sublinks: cards };
    if (type === 'carousel') return undefined;
    const follows = !customizing && version.type === 'link' && providersSupportingLinkEdit.includes(provider);
    return (provider === edited || provider === 'default' || follows) && { link };
  });
}

/** Notes the address of a removed card, so that finding it in the text doesn't bring the card back. */
const withBarred = (
  { blackListedLinks = [] }: Version,
  { url, original_url = url }: PostLink,
  customizing: boolean,
) => {
  const addresses = customizing ? [url, original_url] : [url, original_url].flatMap(getUrlOptions);
  return { blackListedLinks: [...new Set([...blackListedLinks, ...addresses])] };
};

function withoutSublink(state: NewPostState, sublinks: PostLink[], index: number) {
  const { customizations, customizing, customizingProvider } = state;
  const cards = sublinks.filter((_, place) => place !== index);
  const [last] = cards;
  const shortened =
    cards.length > 1
      ? withCarousel(customizations, customizingProvider, cards)
      : changeWithCommon(customizations, customizingProvider, () => ({
          type: last ? 'link' : 'status',
          link: last,
          sublinks: undefined,
        }));
  const removed = sublinks[index];
  return changeWithCommon(
    shortened,
    customizingProvider,
    version => removed && withBarred(version, removed, customizing),
  );
}

const hasTitleOf = ({ title, original_title }: PostLink, version: Version) =>
  Boolean(version.title) && (version.title === title || version.title === original_title);

/**
 * Also removes the address and the title that a version took from the card, unless the user has changed them. Of the
 * media, only the card's picture goes.
 */
export function withoutCard(state: NewPostState) {
  const { customizations, customizing, customizingProvider } = state;
  const removed = editedVersion(state).link ?? customizations.default.link;

  return changeVersions(customizations, (version, provider) => {
    const link = version.link ?? removed;
    if (!link || (customizing && provider !== customizingProvider)) return undefined;

    const media = version.media?.filter(item => !isPictureOf(link, item));
    return {
      link: undefined,
      sublinks: undefined,
      ...(version.url === link.url && { url: undefined }),
      ...(hasTitleOf(link, version) && { title: undefined }),
      ...withBarred(version, link, customizing),
      ...(showsCards(version) && { type: 'status' }),
      ...(media && media.length !== version.media?.length && keeping(media)),
    };
  });
}

export function linkRules(on: NewPostRules) {
  on.request<typeof newPostAddLink>(
    NEW_POST_ADD_LINK,
    changes(({ customizing, customizingProvider: provider, shouldGetLink }, _request, asked) => ({
      linkRequest: { ...asked, provider, customizing },
      // A shared address can be in the text as well: its card must not be fetched twice.
      shouldGetLink: asked.isFromText && shouldGetLink,
      processingMedia: { selected: 1, pending: 0 },
    })),
  );
  on.success<typeof newPostAddLink>(
    NEW_POST_ADD_LINK,
    changes(({ customizations, linkRequest, pick, shouldGetLink }, { data: { link } }) => {
      const answered = { shouldGetLink: false, processingMedia: { selected: 0, pending: 0 } } as const;
      // Without a `linkRequest`, the card was for an earlier post. With a `pick`, media are on their way in its place.
      if (!linkRequest || pick || !link?.url || link.type === 'error') return answered;
      const { text } = customizations[linkRequest.provider] ?? customizations.default;
      const isWanted = shouldGetLink && extractUrls(text).includes(linkRequest.address);
      if (linkRequest.isFromText && !isWanted) return answered;
      return { ...answered, customizations: withCard(customizations, linkRequest, storedCard(link)) };
    }),
  );
  on.end(NEW_POST_ADD_LINK, state => void (state.linkRequest = undefined));
  on.loading('addLinkLoading', NEW_POST_ADD_LINK);

  on.action<typeof newPostAddSublink>(
    NEW_POST_ADD_SUBLINK,
    changes((state, { link }) => ({
      customizations: withSublink(state.customizations, state.customizingProvider, link),
    })),
  );
  on.action<typeof newPostEditLink>(
    NEW_POST_EDIT_LINK,
    changes((state, { providerToBeEdited, link, index }) => ({
      customizations: withEditedCard(state, providerToBeEdited, link, index),
    })),
  );
  on.action<typeof newPostRemoveLink>(
    NEW_POST_LINK_REMOVE,
    changes((state, { index }) => {
      const { type, sublinks = [] } = editedVersion(state);
      return { customizations: type === 'carousel' ? withoutSublink(state, sublinks, index) : withoutCard(state) };
    }),
  );
}
