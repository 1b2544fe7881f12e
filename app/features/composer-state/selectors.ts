import { createSelector } from '@reduxjs/toolkit';
import type { AppThunk, RootState } from '@/core/store/types';
import type { ChosenLabel, Provider, SelectedAccount, Version } from '@/foundation/records';
import { isSelectedAccount } from '@/foundation/rules/accounts';
import { isUploading } from '@/foundation/rules/mediaItems';
import { versionEntries } from '@/foundation/rules/versions';
import { keepMarkup } from '@/foundation/text/doc';
import { isSame } from '@/foundation/utils/isSame';
import { withDefaultOptions } from './accountOptions';
import { textFor } from './newPost/networkVersion';
import type { NewPostState } from './newPost/state';
import { allVersions, editedVersion, isCustomized } from './newPost/versions';

/** A page that is still drawn after its network was unselected gets the common version. */
export const getVersion = ({ newPost: { customizations } }: RootState, provider: Provider): Version =>
  customizations[provider] ?? customizations.default;

export const getEditedVersion = (state: RootState) => editedVersion(state.newPost);

/** The common version with the markup that all networks share: its own text has only the names of shortcodes. */
export function getIdea({ customizations: { default: common }, marked }: NewPostState) {
  return { ...common, text: keepMarkup(textFor(undefined, marked?.text, marked?.author), common.text ?? '') };
}

export const getEditedText = (state: RootState) =>
  (state.newPost.customizingProvider === 'default' ? getIdea(state.newPost) : getEditedVersion(state)).text ?? '';

/** A kind alone is no content, nor is a version set aside without Customize: its network gets the common one again. */
export function hasContent({ newPost }: RootState) {
  const versions = isCustomized(newPost) ? allVersions(newPost) : newPost.customizations;
  return (
    versionEntries(versions).some(
      ([, { type, text, link, media }]) => type === 'poll' || text || link || media?.length,
    ) || Object.values(newPost.followUpComments ?? {}).some(comments => comments.length > 0)
  );
}

/** The place that the composer holds for the saved post that is being edited. */
export const getEditedPlace = ({ newPost: { customizations, locations } }: RootState) =>
  locations[customizations.default.account_id ?? ''];

/** Whether Save would change the saved post. Its labels, place and album stand beside the versions. */
export function hasChanges(state: RootState) {
  const { labels, postToBeEdited: opened, corrections, isUnsure, selectedAccounts } = state.newPost;
  if (isUnsure) return true;
  const saved = opened && corrections ? { ...opened, details: { ...opened.details, ...corrections } } : opened;
  const contentOf = (version?: Version, text = version?.text) => ({
    ...version,
    text: text ?? '',
    labels: undefined,
    location: undefined,
    album_id: undefined,
  });
  const album = selectedAccounts[0]?.selectedAlbumId;
  const namesOf = (chosen?: readonly ChosenLabel[] | null) => chosen?.map(({ id, name }) => String(id ?? name)).sort();
  return !(
    isSame(contentOf(getEditedVersion(state), getEditedText(state)), contentOf(saved)) &&
    isSame(namesOf(labels), namesOf(saved?.labels) ?? []) &&
    isSame(getEditedPlace(state) ?? null, saved?.location ?? null) &&
    // Only Google's album, a switch, waits for Save. Others go to the service at once.
    (typeof album !== 'boolean' || album === Boolean(saved?.album_id))
  );
}

/** In any version, also one that is out of sight. */
export const hasUnfinishedUploads = ({ newPost }: RootState) =>
  newPost.pick !== undefined ||
  versionEntries(newPost.customizations).some(([, { media }]) => media?.some(isUploading));

export type OfferedAccount = SelectedAccount & { selected: boolean };

/**
 * The workspace's accounts as the composer's pickers offer them. A selected account stays among them after somebody has
 * disconnected it, or the user could not take it off the post. Core's selector of this name is for the post filter.
 */
export const getSelectedAccountsSelector = createSelector(
  (state: RootState) => state.accounts.accounts,
  (state: RootState) => state.newPost.selectedAccounts,
  (accounts, chosen): OfferedAccount[] => {
    const connected = new Set(accounts.map(({ id }) => id));
    return [...accounts, ...chosen.filter(({ id }) => !connected.has(id))].map(account => ({
      ...withDefaultOptions(account),
      selected: isSelectedAccount(chosen, account.id),
    }));
  },
);

/**
 * For work whose result must not land in the next post:
 * ```ts
 * const isSamePost = dispatch(watchPost());
 * const result = await dispatch(slowRequest());
 * if (isSamePost()) …
 * ```
 */
export const watchPost = (): AppThunk<() => boolean> => (_dispatch, getState) => {
  const { postSerial } = getState().newPost;
  return () => getState().newPost.postSerial === postSerial;
};
