import { createContext, useEffect, useState } from 'react';
import { checkForAppUpdate } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { appVersion, buildNumber } from '@/device/deviceInfo';
import { platformName } from '@/device/platform';
import { checkForNewAppVersion, type Verdict } from './versions';

const TIME_LIMIT = 3000;

export const VerdictContext = createContext<Verdict>('pending');

/** Asks once for each run of the app. An answer that comes after the time limit still counts. */
export function useReleaseCheck() {
  const dispatch = useAppDispatch();
  const [verdict, setVerdict] = useState<Verdict>('pending');

  useEffect(() => {
    const limit = setTimeout(() => setVerdict('unknown'), TIME_LIMIT);
    void dispatch(checkForAppUpdate()).then(result => {
      clearTimeout(limit);
      const release = succeeded(result) ? result.payload.data : undefined;
      setVerdict(checkForNewAppVersion(`${appVersion}.${buildNumber}`, release, platformName));
    });
    return () => clearTimeout(limit);
  }, [dispatch]);

  return verdict;
}
