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

/** The old list where nothing differs, so that a key press or a progress report redraws no reader of it. */
const unlessEqual = <Entry>(old: Entry[], fresh: Entry[]) =>
  JSON.stringify(old) === JSON.stringify(fresh) ? old : fresh;

const withSetAside = (state: NewPostState): NewPostState =>
  Object.keys(state.setAside).length > 0
    ? { ...state, customizations: { ...state.setAside, ...state.customizations } }
    : state;

/** A network that leaves has its version set aside. Without Customize, polls and text backgrounds are no longer its own. */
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

/** The networks, their versions and the edited one follow the selection. */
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
 * A rule that reads the plain state and gives the fields that change. Versions share their items and cards, which
 * Immer's drafts would make a trap. Every rule that touches versions or accounts goes through here, so that the
 * networks, the edited version and the three lists of problems can never go stale.
 *
 * Where an edit is for all, it also sees the versions that are set aside: it is for them too.
 */
export const changes = rulesThatSee(state =>
  state.customizingProvider === 'default' || !isCustomized(state) ? withSetAside(state) : state,
);

/** The same, but it always sees them: an upload goes on when its network has left. */
export const uploadChanges = rulesThatSee(withSetAside);

/** For an action whose payload consists of fields of the state. */
export const storePayload = changes((_state, payload: Changes) => payload);
