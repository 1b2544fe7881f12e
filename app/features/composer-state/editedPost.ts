// A saved post can only be sent as a whole. Sent as it was shown, it would take back what others have saved since.
import { getPost } from '@/core/actions/posts';
import { succeeded, type HttpAnswer, type RequestAction, type Result } from '@/core/request';
import { knownAfter, latestOf } from '@/core/saveOnLatest';
import type { AppThunk } from '@/core/store/types';
import { getWorkspaceOf, inWorkspace } from '@/core/whichWorkspace';
import { showError } from '@/foundation/banners';
import type { Account, Post, Version, VersionMedia } from '@/foundation/records';
import { isSameItem, ownIdOf } from '@/foundation/rules/mediaItems';
import { onLatest } from '@/foundation/rules/onLatest';
import { isEditable } from '@/foundation/rules/postState';
import { textOnLatest } from '@/foundation/rules/textOnLatest';
import { getTextWarnings } from '@/foundation/text';
import { isSame } from '@/foundation/utils/isSame';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, translate } from '@/i18n';
import { newPostSetKnown, newPostSetSaved, newPostSetWantedCard } from './actions/post';
import { editPost } from './actions/submission';
import { getEditedPlace, getEditedText, getEditedVersion, watchPost } from './selectors';

const linkOrPollOf = ({ link, sublinks, question, options, duration }: Version) => ({
  link,
  sublinks,
  question,
  options,
  duration,
});

const textOf = ({ text }: Version) => text ?? '';

const contentOf = (version: Version) => ({ type: version.type, media: version.media, ...linkOrPollOf(version) });

/** What can be changed without the rest. A link or a poll is one thing, and so is a medium with its cover or tags. */
const partsOf = (version: Version) => ({
  ...version,
  labels: version.labels ?? [],
  // Without an id of its own, a medium is known by its address.
  media: version.media?.map(item => ({
    id: ownIdOf(item),
    name: item.path,
    caption: item.caption,
    item: { ...item, caption: undefined },
  })),
  linkOrPoll: linkOrPollOf(version),
});

const holds = ({ media }: Version, item: VersionMedia) => media?.some(other => isSameItem(other, item));

/** Leaves out what has no id of its own, such as a link's picture: the app adds that when only the text is changed. */
const lacksMediaOf = (version: Version, { media }: Version) =>
  media?.some(item => ownIdOf(item) !== undefined && !holds(version, item));

/** Whether the user and a colleague have both replaced the same medium. Joined, the post would show both new ones. */
function haveReplacedTheSame(known: readonly Version[], edited: Version, latest: Version) {
  const hasNew = ({ media }: Version) => media?.some(item => !known.some(version => holds(version, item)));
  const isGone = (item: VersionMedia) => !holds(edited, item) && !holds(latest, item);
  return hasNew(edited) && hasNew(latest) && known.some(({ media }) => media?.some(isGone));
}

const isTooLong = (version: Version, account: Account) =>
  getTextWarnings({ default: version, [account.provider]: version }, account.provider, [account]).length > 0;

/** The `latest` post with the user's changes, which are found by comparing `edited` with the `known` versions. */
function withChanges(known: readonly Version[], edited: Version, latest: Version, account?: Account): Version {
  const merge = <Part extends object>(partOf: (version: Version) => Part) =>
    onLatest(known.map(partOf), partOf(edited), partOf(latest));
  const { linkOrPoll, media, ...fields } = merge(partsOf);
  const details = merge(version => version.details ?? {});
  const merged = {
    ...fields,
    ...linkOrPoll,
    text: textOnLatest(known.map(textOf), textOf(edited), textOf(latest)),
    media: media?.map(({ item, caption }) => ({ ...item, caption }) as VersionMedia),
    details,
  };
  // Each text may fit its network, but not both corrections together. Then the user's text wins as a whole, with its kind:
  // a long text on X needs a long post.
  if (account && merged.text !== textOf(latest) && isTooLong(merged, account)) {
    merged.text = textOf(edited);
    merged.details = { ...details, type: edited.details?.type };
  }

  // Some contents can't be joined: a photo with a video, two corrections of one photo, or two photos of which the user
  // and a colleague have removed one each, which would leave none. Then the user's content wins as a whole.
  const hasOwnContent = known.some(version => !isSame(contentOf(version), contentOf(edited)));
  const isEmptied = edited.media?.length && !media?.length;
  const fits = edited.type === latest.type && !isEmptied && !haveReplacedTheSame(known, edited, latest);
  if (fits || !hasOwnContent) return merged;
  return { ...merged, ...contentOf(edited), details: { ...details, type: edited.details?.type } };
}

/** Sends the edited post: as the service has it now, with the user's changes. Shows why if it can't be edited any more. */
export const sendEdited =
  (
    edited: Version & { id: number },
    request: (post: Version & { id: number }) => RequestAction<HttpAnswer<Post>>,
  ): AppThunk<Promise<Result<HttpAnswer<Post>>>> =>
  async (dispatch, getState) => {
    const {
      knownVersions: known,
      shouldGetLink,
      selectedAccounts: [account],
    } = getState().newPost;
    const workspaceId = getWorkspaceOf(getState(), 'composer');
    const isSamePost = dispatch(watchPost());
    // A card that came during the save would count as a change of the user's, and keep the composer open.
    dispatch(newPostSetWantedCard(false));
    const latest = await latestOf(dispatch(inWorkspace(workspaceId, getPost(edited.id))), undefined);
    const merged = latest ? { ...withChanges(known, edited, latest, account), id: edited.id } : edited;
    // The post may have gone out meanwhile. Its network then takes no other media, and perhaps no edit at all: the save
    // would change only the service's record.
    const hasOtherMedia = latest && (lacksMediaOf(latest, merged) || lacksMediaOf(merged, latest));
    if (latest && (!isEditable({ ...latest, account }) || (latest.post_link && hasOtherMedia))) {
      const provider = humanizeSocialNetworkName(account?.provider);
      showError(translate(AppStrings.POST_DETAILS_EDITING_NOT_SUPPORTED, { provider }));
      return undefined;
    }
    const result = await dispatch(inWorkspace(workspaceId, request(merged)));
    // The composer can stay open, if a push message has covered it or if something was changed meanwhile.
    if (!isSamePost()) return result;
    dispatch(succeeded(result) ? newPostSetSaved(edited) : newPostSetKnown(knownAfter(known, edited, result)));
    if (!succeeded(result)) dispatch(newPostSetWantedCard(shouldGetLink));
    return result;
  };

/** Saves the edited post from the composer. Gives nothing, like a dropped call, when there is none. */
export const saveEditedPost = (): AppThunk<Promise<Result<HttpAnswer<Post>>>> => async (dispatch, getState) => {
  const { editMode, customizations, labels, postToBeEdited, selectedAccounts } = getState().newPost;
  const { id } = customizations.default;
  if (!editMode || id === undefined) return undefined;
  const edited = {
    ...getEditedVersion(getState()),
    id,
    text: getEditedText(getState()),
    labels,
    location: getEditedPlace(getState()) ?? (postToBeEdited?.location ? null : undefined),
    album_id: selectedAccounts[0]?.selectedAlbumId,
  };
  return dispatch(sendEdited(edited, post => editPost(post, post.location, post.album_id)));
};
