import { useSyncExternalStore, type ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { isOffline } from '@/foundation/banners';
import { normalize } from '@/foundation/theme';

export const OFFLINE_HEIGHT = normalize(26);

/** The offline notice may stay for hours, so all that keeps clear of the status bar keeps clear of it too. */
export function OfflineRoom({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const needsRoom = useSyncExternalStore(isOffline.subscribe, isOffline.get);
  return (
    <SafeAreaInsetsContext value={needsRoom ? { ...insets, top: insets.top + OFFLINE_HEIGHT } : insets}>
      {children}
    </SafeAreaInsetsContext>
  );
}
