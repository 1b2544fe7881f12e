import type { Customizations, PostKind, Provider, Version, VersionMedia } from '@/foundation/records';
import { detectShortOrReel } from '@/foundation/rules/mediaShape';
import { versionEntries } from '@/foundation/rules/versions';
import type { NewPostState } from './state';

type Change = (version: Version, provider: Provider) => Partial<Version> | false | undefined;

/** Merges into each version the fields that `change` returns for it. A version without any stays the same record. */
export function changeVersions(versions: Customizations, change: Change): Customizations {
  let changed = versions;
  for (const [provider, version] of versionEntries(versions)) {
    const fields = change(version, provider);
    if (fields) changed = { ...changed, [provider]: { ...version, ...fields } };
  }
  return changed;
}

/** The same for one network's version, if it exists, and the common one. */
export const changeWithCommon = (versions: Customizations, network: Provider, change: Change) =>
  changeVersions(
    versions,
    (version, provider) => (provider === network || provider === 'default') && change(version, provider),
  );

/** Whether each network has its own version. This stays true while there are too few networks for Customize. */
export const isCustomized = ({ customizing, customizesAgain }: Pick<NewPostState, 'customizing' | 'customizesAgain'>) =>
  customizing || customizesAgain;

/** `changeVersions` for the versions that an edit reaches: all, or while customizing the edited and the common one. */
export const changeEdited = (state: NewPostState, change: Change) =>
  state.customizing
    ? changeWithCommon(state.customizations, state.customizingProvider, change)
    : changeVersions(state.customizations, change);

/** All versions, also the ones set aside. If none is, gives the same record, so that nothing counts as changed. */
export const allVersions = ({ customizations, setAside }: NewPostState): Customizations =>
  Object.keys(setAside).length > 0 ? { ...setAside, ...customizations } : customizations;

export const editedVersion = ({
  customizations,
  customizingProvider,
}: Pick<NewPostState, 'customizations' | 'customizingProvider'>) =>
  customizations[customizingProvider] ?? customizations.default;

/** Whether the version gets media and cards that are added for all. With a poll or a text background it doesn't. */
export const isShared = ({ type, details }: Version, provider: Provider) =>
  provider === 'default' || (type !== 'poll' && !details?.text_format_preset_id);

const updateDetailsType = (versions: Customizations, type: PostKind, provider: Provider) =>
  changeWithCommon(versions, provider, ({ details }) => ({ details: { ...details, type } }));

/** Makes a reel or a short of a network's post if the video calls for it. A story stays: it was the user's choice. */
export function withDetectedKind(versions: Customizations, provider: Provider, item: VersionMedia | undefined) {
  const kind = versions[provider]?.details?.type === 'story' ? undefined : detectShortOrReel(provider, item);
  return kind ? updateDetailsType(versions, kind, provider) : versions;
}
