import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { clearKeychain } from '@/core/storage';
import { GestureRoot } from '@/device/gestureRoot';
import { testBridge } from '@/device/testBridge';
import { localeOfKey } from '@/foundation/tables/interfaceLanguages';
import { withinTime } from '@/foundation/utils/withinTime';
import { localisationSetup } from '@/i18n';
import { getAuthToken } from '../launch/authToken';
import { checkRelease } from '../launch/useReleaseCheck';
import { loadAhead } from '../launch/useSessionRestore';
import type { Verdict } from '../launch/versions';
import { ModalNavigation } from '../ModalNavigation';
import { preloadFirstScreen } from '../RootNavigation';
import { offerAppToTests } from './appBridge';
import { persistor, store } from './store';
import { UserSettings } from './UserSettings';

/** If a language's texts take longer to arrive in the browser, the app starts in English and switches later. */
const TABLE_TIME_LIMIT = 3000;

async function restore() {
  if (testBridge()) offerAppToTests();
  await persistor.rehydrated;
  const { auth, users } = store.getState();
  // iOS keeps the secure store when the app is deleted and installed again: an old token must not go out with requests.
  if (!auth.isSignedIn) clearKeychain();

  // Read before the first render, which would delay the token and all requests.
  const hasToken = auth.isSignedIn && (await store.dispatch(getAuthToken()));

  // These are under way while the language loads and the navigators are drawn.
  const releaseCheck = store.dispatch(checkRelease());
  if (hasToken) store.dispatch(loadAhead());
  preloadFirstScreen(Boolean(auth.isSignedIn));

  // The saved profile's language comes before the device's, so that only one table is loaded.
  const saved = localeOfKey(users.userProfile?.settings?.language);
  await withinTime(TABLE_TIME_LIMIT, localisationSetup(saved));
  return { releaseCheck };
}

export function App() {
  const [restored, setRestored] = useState<{ releaseCheck: Promise<Verdict> }>();

  useEffect(() => void restore().then(setRestored), []);

  // The splash screen covers this: nothing flashes up with empty state or in the wrong language.
  if (!restored) return null;

  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <UserSettings>
            <ModalNavigation releaseCheck={restored.releaseCheck} />
          </UserSettings>
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
