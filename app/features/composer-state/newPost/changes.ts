import { original, type Draft } from '@reduxjs/toolkit';
import type { Rules } from '@/core/store/sliceReducer';
import type { Customizations, Network, Provider, Version } from '@/foundation/records';
import { getMediaFailures, getMediaWarnings } from '@/foundation/rules/mediaProblems';
import { versionEntries } from '@/foundation/rules/versions';
import { getTextWarnings } from '@/foundation/text';
import { heldGroupLocations } from './accountMaps';
import { withFittingKinds } from './kinds';
import type { NewPostState } from './state';
import { isCustomized, isShared } from './versions';

export type NewPostRules = Rules<NewPostState>;
export type Changes = Partial<NewPostState>;

/** Gives the old list if nothing has changed, so that a key press or a progress report doesn't redraw its readers. */
const unlessEqual = <Entry>(old: Entry[], fresh: Entry[]) =>
  JSON.stringify(old) === JSON.stringify(fresh) ? old : fresh;

const withSetAside = (state: NewPostState): NewPostState =>
  Object.keys(state.setAside).length > 0
    ? { ...state, customizations: { ...state.setAside, ...state.customizations } }
    : state;

/** Sets aside the versions of networks that left. Without Customize, one with a poll or text background is dropped. */
function sortedVersions(state: NewPostState, networks: Network[]): Pick<NewPostState, 'customizations' | 'setAside'> {
  const { customizations, setAside, selectedProviders } = state;
  const gone = new Set<Provider>([...selectedProviders, ...(Object.keys(setAside) as Network[])]);
  for (const network of networks) gone.delete(network);
  const hasLeft = ([name]: [Provider, Version]) => gone.has(name);
  const entries = versionEntries({ ...setAside, ...customizations });
  if (!entries.some(hasLeft)) return { customizations, setAside: {} };
  const isKept = ([name, version]: [Provider, Version]) =>
    name in setAside || isCustomized(state) || isShared(version, name);
  return {
    customizations: Object.fromEntries(entries.filter(entry => !hasLeft(entry))) as Customizations,
    setAside: Object.fromEntries(entries.filter(hasLeft).filter(isKept)),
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

/** Brings up to date what follows from the selection and the versions. */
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

const rulesThatSee =
  (view: (state: NewPostState) => NewPostState) =>
  <Arguments extends unknown[]>(rule: (state: NewPostState, ...args: Arguments) => Changes | undefined) =>
  (draft: Draft<NewPostState>, ...args: Arguments) => {
    const state = view(original(draft) as NewPostState);
    const changed = rule(state, ...args);
    return changed && settle(state, { ...state, ...changed });
  };

/**
 * A rule gets the plain state, and returns the fields that change. It gets no Immer draft: versions share items and
 * cards, and Immer expects every object only once. Every rule that touches versions or accounts goes through here, so
 * that the networks, the edited version and the three lists of problems can never go stale.
 *
 * If the edit is meant for all versions, the rule also sees those that are set aside.
 */
export const changes = rulesThatSee(state =>
  state.customizingProvider === 'default' || !isCustomized(state) ? withSetAside(state) : state,
);

/** The same, but always with the versions that are set aside: an upload continues when its network leaves the post. */
export const uploadChanges = rulesThatSee(withSetAside);

/** For an action whose payload consists of fields of the state. */
export const storePayload = changes((_state, payload: Changes) => payload);
