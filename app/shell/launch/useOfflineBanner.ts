import { useEffect } from 'react';
import { watchConnection } from '@/device/network';
import { hideNetInfo, isOffline, showNetInfo } from '@/foundation/banners';

/** The banner also shows before the sign-in: there, a failed request only says that something went wrong. */
export function useOfflineBanner() {
  useEffect(
    () =>
      watchConnection(isOnline => {
        if (!isOnline) showNetInfo();
        else if (isOffline.get()) hideNetInfo();
      }),
    [],
  );
}
