import {
  NEW_POST_ADD_TEXT,
  NEW_POST_TEXT_CHANGE,
  NEW_POST_UPDATE_TITLE,
  UPDATE_SELECTED_TEXT,
} from '@/core/actionTypes';
import type { Provider, Version } from '@/foundation/records';
import { charLimit } from '@/foundation/tables/limits';
import { markupToPlainText, parseMarkup } from '@/foundation/text';
import { checkLink } from '@/foundation/utils/links';
import type { newPostAddText, newPostSetText, newPostUpdateTitle, updateSelectedText } from '../actions/text';
import { changes, storePayload, type Changes, type NewPostRules } from './changes';
import type { NewPostState } from './state';
import { changeVersions, changeWithCommon, editedVersion } from './versions';

/** What was written on the common page is for all networks, also when it arrives after Customize was switched on. */
function withText(state: NewPostState, author: Provider, textOf: (version: Version) => string) {
  const isForAll = !state.customizing || author === 'default';
  return changeVersions(state.customizations, (version, provider) => {
    if (provider === 'default') return { text: markupToPlainText(textOf(version)) };
    return (isForAll || provider === author) && { text: textOf(version) };
  });
}

/** The address whose card is to be fetched. One is complete when a blank follows it. */
function watchedLink({ shouldGetLink }: NewPostState, version: Version, provider: Provider, text: string) {
  if (!/[ \n]$/.test(text)) return shouldGetLink;
  if ((provider === 'mastodon' && version.title) || (provider === 'facebook' && version.details?.type === 'reel'))
    return false;
  if (version.type !== 'status' || version.media?.length) return shouldGetLink;
  // A name on Bluesky looks like an address.
  const withoutMentions = parseMarkup(text).map(part => (part.data ? ' ' : part.text));
  return checkLink(withoutMentions.join(''), version.blackListedLinks) ?? shouldGetLink;
}

function setText(state: NewPostState, text: string, author = state.customizingProvider): Changes | undefined {
  const version = state.customizations[author];
  if (!version) return undefined;

  const becomesLongPost =
    author === 'default' &&
    text.length > charLimit().twitter &&
    state.selectedAccounts.some(({ provider, verified }) => provider === 'twitter' && verified);
  return {
    customizations: changeVersions(
      withText(state, author, () => text),
      ({ details }, provider) =>
        becomesLongPost && provider === 'twitter' && { details: { ...details, type: 'long_post' } },
    ),
    shouldGetLink: watchedLink(state, version, author, text),
  };
}

function setTitle(state: NewPostState, title: string): Changes {
  // A Mastodon post with a title has no card: the address goes back into the text.
  const losesCard = state.customizingProvider === 'mastodon' && editedVersion(state).link;
  return {
    customizations: changeWithCommon(state.customizations, state.customizingProvider, ({ link, text = '' }) =>
      losesCard && link
        ? { title, type: 'status', text: `${text} ${link.url}`.trim(), link: undefined, sublinks: undefined }
        : { title },
    ),
  };
}

export function textRules(on: NewPostRules) {
  on.action<typeof newPostSetText>(
    NEW_POST_TEXT_CHANGE,
    changes((state, { text, provider }) => setText(state, text, provider)),
  );
  on.action<typeof newPostAddText>(
    NEW_POST_ADD_TEXT,
    changes(
      (state, { text, provider = state.customizingProvider }) =>
        state.customizations[provider] && {
          customizations: withText(state, provider, version => (version.text ?? '') + text),
        },
    ),
  );
  on.action<typeof newPostUpdateTitle>(
    NEW_POST_UPDATE_TITLE,
    changes((state, { title }) => setTitle(state, title)),
  );
  on.action<typeof updateSelectedText>(UPDATE_SELECTED_TEXT, storePayload);
}
