import { original, type Draft } from '@reduxjs/toolkit';
import type { Rules } from '@/core/store/sliceReducer';
import { getMediaFailures, getMediaWarnings } from '@/foundation/rules/mediaProblems';
import { getTextWarnings } from '@/foundation/text';
import { withFittingKinds } from './kinds';
import type { NewPostState } from './state';

export type NewPostRules = Rules<NewPostState>;
export type Changes = Partial<NewPostState>;

/** The old list where nothing differs, so that a key press or a progress report redraws no reader of it. */
const unlessEqual = <Entry>(old: Entry[], fresh: Entry[]) =>
  JSON.stringify(old) === JSON.stringify(fresh) ? old : fresh;

/** The networks and the edited version follow the selection. */
export function withNetworks(state: NewPostState): NewPostState {
  const { selectedAccounts, customizations, customizing } = state;
  const networks = [...new Set(selectedAccounts.map(({ provider }) => provider))];
  const showsCommon = (networks.length > 1 && !customizing) || !customizations[state.customizingProvider];
  const customizingProvider = showsCommon ? 'default' : state.customizingProvider;
  return { ...state, customizingProvider, selectedProviders: unlessEqual(state.selectedProviders, networks) };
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

/**
 * A rule that reads the plain state and gives the fields that change. Versions share their items and cards, which
 * Immer's drafts would make a trap. Every rule that touches versions or accounts goes through here, so that the
 * networks, the edited version and the three lists of problems can never go stale.
 */
export const changes =
  <Arguments extends unknown[]>(rule: (state: NewPostState, ...args: Arguments) => Changes | undefined) =>
  (draft: Draft<NewPostState>, ...args: Arguments) => {
    const state = original(draft) as NewPostState;
    const changed = rule(state, ...args);
    return changed && settle(state, { ...state, ...changed });
  };

/** For an action whose payload consists of fields of the state. */
export const storePayload = changes((_state, payload: Changes) => payload);
