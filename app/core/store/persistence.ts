import { shallowEqual } from 'react-redux';
import { keychainKeys } from '@/foundation/tables/storageKeys';
import { isRecord } from '@/foundation/utils/isRecord';
import { REHYDRATE } from '../actionTypes';
import type { UsersState } from '../slices/users';
import { getSecureValue, readAsyncStorageData, setAsyncStorageData } from '../storage';
import { localAction } from './localAction';
import type { AppStore, RootState } from './types';

const ENTRY = 'root';
/** Raise it when a saved field changes its shape, and carry the older entry over in `restore`. */
const VERSION = 1;

const savedSlices = ['auth', 'blockedContent', 'users', 'accounts', 'filters'] as const satisfies (keyof RootState)[];

type Slices = Partial<Record<(typeof savedSlices)[number], object>>;

/** The access token, which is a secret, and flags that only the running app would reset. */
const isLeftOut = (field: string) =>
  field.endsWith('Loading') || ['authToken', 'remount', 'hideAllModals', 'hasLoadFailed'].includes(field);

const lastingFields = (slice: object = {}) =>
  Object.fromEntries(Object.entries(slice).filter(([field]) => !isLeftOut(field)));

const withoutAiKey = ({ userProfile, ...users }: Partial<UsersState> = {}) => ({
  ...users,
  userProfile: userProfile && { ...userProfile, open_ai_key: undefined },
});

const bySlice = (make: (name: keyof Slices) => object | undefined): Slices =>
  Object.fromEntries(savedSlices.map(name => [name, make(name)]));

/** The session outlives a saved state that can't be read: the launch goes by the tokens in the secure store. */
async function restoreSessionAlone(store: AppStore) {
  const workspaceId = await getSecureValue(keychainKeys.kavoriWorkspaceId).catch(() => false);
  store.dispatch(localAction(REHYDRATE, { auth: { isSignedIn: true, workspaceId: workspaceId || undefined } }));
}

async function restore(store: AppStore) {
  const entry = await readAsyncStorageData(ENTRY).catch(() => undefined);
  // The first start.
  if (entry === null) return;
  if (!isRecord(entry) || entry.version !== VERSION) return restoreSessionAlone(store);
  const initial: Slices = store.getState();
  // Over the initial values, so that a field that is new since the last run has a value.
  store.dispatch(
    localAction(
      REHYDRATE,
      bySlice(name => (isRecord(entry[name]) ? { ...initial[name], ...entry[name] } : initial[name])),
    ),
  );
}

function keepSaving(store: AppStore) {
  let seen: Slices = store.getState();
  return () => {
    const [before, now]: [Slices, Slices] = [seen, store.getState()];
    seen = now;
    // This runs after every action, and most changes of these slices are loading flags.
    const changed = savedSlices.some(
      name => before[name] !== now[name] && !shallowEqual(lastingFields(before[name]), lastingFields(now[name])),
    );
    if (!changed) return;
    const slices = bySlice(name => lastingFields(now[name]));
    void setAsyncStorageData(ENTRY, { version: VERSION, ...slices, users: withoutAiKey(slices.users) });
  };
}

/** Brings the saved slices back and saves them from then on. Draw and dispatch nothing before `rehydrated` resolves. */
export function persist(store: AppStore) {
  return { rehydrated: restore(store).then(() => void store.subscribe(keepSaving(store))) };
}
