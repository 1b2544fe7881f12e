import {
  NEW_POST_ADD_TEXT,
  NEW_POST_TEXT_CHANGE,
  NEW_POST_UPDATE_TITLE,
  UPDATE_SELECTED_TEXT,
} from '@/core/actionTypes';
import type { Provider, Version } from '@/foundation/records';
import { charLimit } from '@/foundation/tables/limits';
import { markupToPlainText, parseMarkup } from '@/foundation/text';
import { keepMarkup } from '@/foundation/text/doc';
import { checkLink } from '@/foundation/utils/links';
import type { newPostAddText, newPostSetText, newPostUpdateTitle, updateSelectedText } from '../actions/text';
import { withCardAsText } from './cards';
import { changes, storePayload, type Changes, type NewPostRules } from './changes';
import { textFor } from './networkVersion';
import type { NewPostState } from './state';
import { changeVersions, changeWithCommon, editedVersion } from './versions';

/** The address whose card is to be fetched. An address is complete once a space or a line break follows it. */
function watchedLink(
  { shouldGetLink, linkRequest, pick }: NewPostState,
  version: Version,
  provider: Provider,
  text: string,
) {
  if (!/[ \n]$/.test(text)) return shouldGetLink;
  if ((provider === 'mastodon' && version.title) || (provider === 'facebook' && version.details?.type === 'reel'))
    return false;
  if (version.type !== 'status' || version.media?.length || pick) return shouldGetLink;
  // A name on Bluesky looks like an address.
  const withoutMentions = parseMarkup(text).map(part => (part.data ? ' ' : part.text));
  const address = checkLink(withoutMentions.join(''), version.blackListedLinks);
  return address && address !== linkRequest?.address ? address : shouldGetLink;
}

/** What is written on the common page is for all networks, also when it arrives after Customize was switched on. */
function write(state: NewPostState, author: Provider, textOf: (version: Version) => string): Changes | undefined {
  const authorsOwn = state.customizations[author];
  if (!authorsOwn || author in state.setAside) return undefined;

  const isForAll = author === 'default';
  const written = textOf(authorsOwn);
  const marked = isForAll
    ? { text: keepMarkup(state.marked?.text ?? '', written), author: state.marked?.author }
    : { text: written, author };
  const takesLongPosts =
    isForAll && state.selectedAccounts.some(({ provider, verified }) => provider === 'twitter' && verified);
  return {
    marked,
    customizations: changeVersions(state.customizations, (version, provider) => {
      const text = textOf(version);
      if (provider === 'default') return { text: markupToPlainText(text) };
      if (state.customizing && !isForAll && provider !== author) return undefined;
      const isLong = provider === 'twitter' && takesLongPosts && text.length > charLimit().twitter;
      return {
        // The common page has only the names of mentions and shortcodes: the version keeps their markup.
        text:
          provider === author
            ? text
            : keepMarkup(version.text ?? '', isForAll ? text : textFor(provider, text, author)),
        ...(isLong && { details: { ...version.details, type: 'long_post' } }),
      };
    }),
    shouldGetLink: watchedLink(state, authorsOwn, author, written),
  };
}

function setTitle(state: NewPostState, title: string): Changes {
  // A Mastodon post with a title has no card.
  const losesCard = state.customizingProvider === 'mastodon' && editedVersion(state).type === 'link';
  return {
    customizations: changeWithCommon(state.customizations, state.customizingProvider, version => ({
      title,
      ...(losesCard && withCardAsText(version)),
    })),
  };
}

export function textRules(on: NewPostRules) {
  on.action<typeof newPostSetText>(
    NEW_POST_TEXT_CHANGE,
    changes((state, { text, provider = state.customizingProvider }) => write(state, provider, () => text)),
  );
  on.action<typeof newPostAddText>(
    NEW_POST_ADD_TEXT,
    changes((state, { text, provider = state.customizingProvider }) =>
      write(state, provider, version => (version.text ?? '') + text),
    ),
  );
  on.action<typeof newPostUpdateTitle>(
    NEW_POST_UPDATE_TITLE,
    changes((state, { title }) => setTitle(state, title)),
  );
  on.action<typeof updateSelectedText>(UPDATE_SELECTED_TEXT, storePayload);
}
