import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { GestureRoot } from '@/device/gestureRoot';
import { localeOfKey } from '@/foundation/tables/interfaceLanguages';
import { withinTime } from '@/foundation/utils/withinTime';
import { localisationSetup } from '@/i18n';
import { ModalNavigation } from '../navigation/ModalNavigation';
import { clearKeychain } from '../storage';
import { offerAppToTests } from './appBridge';
import { persistor, store } from './store';
import { UserSettings } from './UserSettings';

/** In the browser a language's table comes over the network. The app then starts in English, and switches later. */
const TABLE_TIME_LIMIT = 3000;

/** The saved profile's language comes before the device's, so that only one table is loaded. */
async function restore() {
  offerAppToTests();
  await persistor.rehydrated;
  // iOS keeps the secure store over a new installation: the last one's token must not go out with requests.
  if (!store.getState().auth.isSignedIn) clearKeychain();
  const saved = localeOfKey(store.getState().users.userProfile?.settings?.language);
  await withinTime(TABLE_TIME_LIMIT, localisationSetup(saved));
}

export function App() {
  const [isRestored, setIsRestored] = useState(false);

  useEffect(() => void restore().then(() => setIsRestored(true)), []);

  // The splash screen covers this: nothing flashes up with empty state or in the wrong language.
  if (!isRestored) return null;

  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <UserSettings>
            <ModalNavigation />
          </UserSettings>
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
