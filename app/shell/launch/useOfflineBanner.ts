import { useEffect } from 'react';
import { watchConnection } from '@/device/network';
import { hideNetInfo, isOffline, showNetInfo } from '@/foundation/banners';

/** Also before the sign-in: a failed request says only that something went wrong, and this says what. */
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
