import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/hooks';
import { getAsyncStorageData, setAsyncStorageData } from '@/core/storage';
import { platformName } from '@/device/platform';
import { asyncStorageKeys } from '@/foundation/tables/storageKeys';
import { navigate } from '@/kit';

const key = asyncStorageKeys.latestOptionalAppVersionShown;

/** Offers a newer release, once for each version. */
export function useOptionalUpdate(isOutdated: boolean, isHeldBack: boolean) {
  const latest = useAppSelector(({ auth }) => isOutdated && auth.appVersion?.latest?.[platformName]);
  // A sign-out empties the storage, and the offer would come again in the same run.
  const isDecided = useRef(false);

  useEffect(() => {
    if (!latest || isHeldBack || isDecided.current) return;
    let mayOpen = true;
    void getAsyncStorageData(key).then(offered => {
      if (!mayOpen) return;
      isDecided.current = true;
      if (offered === latest) return;
      navigate('AppUpdate', { isOptionalUpdate: true });
      void setAsyncStorageData(key, latest);
    });
    return () => {
      mayOpen = false;
    };
  }, [latest, isHeldBack]);
}
