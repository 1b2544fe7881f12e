import { original, type Draft } from '@reduxjs/toolkit';
import type { Rules } from '@/core/store/sliceReducer';
import type { Customizations, Provider, Version } from '@/foundation/records';
import { getMediaFailures, getMediaWarnings } from '@/foundation/rules/mediaProblems';
import { versionEntries } from '@/foundation/rules/versions';
import { getTextWarnings } from '@/foundation/text';
import { heldGroupLocations } from './accountMaps';
import { withFittingKinds } from './kinds';
import type { NewPostState } from './state';
import { allVersions, isCustomized, isShared } from './versions';

export type NewPostRules = Rules<NewPostState>;
export type Changes = Partial<NewPostState>;

/** Gives the old list if nothing has changed, so that a key press or a progress report doesn't redraw its readers. */
const unlessEqual = <Entry>(old: Entry[], fresh: Entry[]) =>
  JSON.stringify(old) === JSON.stringify(fresh) ? old : fresh;

/** The last post's kind, and the category that came with it, were meant for the accounts that had that post. */
const withoutOldKind = (version: Version, old: Version | undefined): Version =>
  old && version.details === old.details
    ? { ...version, details: undefined, title: version.title === old.title ? undefined : version.title }
    : version;

/** `setAside` gets the versions of networks that have left the post, and loses those of networks that are back. */
function sortedVersions(state: NewPostState, networks: readonly Provider[]) {
  const { customizations, setAside, leftOver, selectedProviders } = state;
  const earlier: string[] = [...selectedProviders, ...Object.keys(setAside)];
  const hasLeft = ([name]: [Provider, Version]) => earlier.includes(name) && !networks.includes(name);
  const entries = versionEntries(allVersions(state));
  if (!entries.some(hasLeft)) return { customizations, setAside: {} };
  // Without Customize, a version with a poll or a text background is dropped.
  const isKept = ([name, version]: [Provider, Version]) =>
    name in setAside || isCustomized(state) || isShared(version, name);
  const kept = entries.filter(hasLeft).filter(isKept);
  return {
    customizations: Object.fromEntries(entries.filter(entry => !hasLeft(entry))) as Customizations,
    setAside: Object.fromEntries(kept.map(([name, version]) => [name, withoutOldKind(version, leftOver[name])])),
  };
}

/** Brings the networks, their versions and the choice of the edited version in line with the selected accounts. */
export function withNetworks(state: NewPostState): NewPostState {
  const networks = [...new Set(state.selectedAccounts.map(({ provider }) => provider))];
  const hasSeveral = networks.length > 1;
  const customizing = hasSeveral && isCustomized(state);
  const { customizations, setAside } = sortedVersions(state, networks);
  const showsCommon = (hasSeveral && !customizing) || !customizations[state.customizingProvider];
  return {
    ...state,
    customizing,
    customizesAgain: !hasSeveral && isCustomized(state),
    customizingProvider: showsCommon ? 'default' : state.customizingProvider,
    customizations,
    setAside,
    groupedLocations: heldGroupLocations(state),
    selectedProviders: unlessEqual(state.selectedProviders, networks),
  };
}

/**
 * Works out anew what follows from the selected accounts and the versions. The order matters:
 * 1. The kinds of post, also of versions that are set aside: the rule may have changed their media too.
 * 2. The networks. The versions of networks that have left move from `customizations` to `setAside`.
 * 3. The lists of problems, for the versions that remain.
 */
function settle(before: NewPostState, after: NewPostState): NewPostState {
  const settled = withNetworks({ ...after, customizations: withFittingKinds(before, after) });
  const { selectedAccounts, customizations, customizingProvider } = settled;
  const isUntouched =
    customizations === before.customizations &&
    selectedAccounts === before.selectedAccounts &&
    customizingProvider === before.customizingProvider;
  if (isUntouched) return settled;
  return {
    ...settled,
    mediaFailures: unlessEqual(before.mediaFailures, getMediaFailures(customizations)),
    mediaWarnings: unlessEqual(before.mediaWarnings, getMediaWarnings(customizations, selectedAccounts)),
    textWarnings: unlessEqual(
      before.textWarnings,
      getTextWarnings(customizations, customizingProvider, selectedAccounts),
    ),
  };
}

/**
 * Every rule that touches versions or accounts goes through here, so that nothing that `settle` works out can go stale.
 * The rule gets the plain state, and returns the fields that change. It gets no Immer draft: versions share items and
 * cards, and Immer expects every object only once.
 *
 * An edit without Customize, or of the common version, is meant for all networks, also for those that come back later.
 * So the rule then finds the versions that are set aside among the `customizations`, and `settle` sorts them out again.
 */
export const changes =
  <Arguments extends unknown[]>(rule: (state: NewPostState, ...args: Arguments) => Changes | undefined) =>
  (draft: Draft<NewPostState>, ...args: Arguments) => {
    const post = original(draft) as NewPostState;
    const isForAll = post.customizingProvider === 'default' || !isCustomized(post);
    const state = isForAll ? { ...post, customizations: allVersions(post) } : post;
    const changed = rule(state, ...args);
    return changed && settle(state, { ...state, ...changed });
  };

/** For an action whose payload consists of fields of the state. */
export const storePayload = changes((_state, payload: Changes) => payload);
