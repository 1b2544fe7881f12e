import { createContext, useEffect, useState } from 'react';
import { checkForAppUpdate } from '@/core/actions/session';
import type { AppThunk } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { appVersion, buildNumber } from '@/device/deviceInfo';
import { platformName } from '@/device/platform';
import { checkForNewAppVersion, type Verdict } from './versions';

const TIME_LIMIT = 3000;

export const VerdictContext = createContext<Verdict>('pending');

/** Once for each run of the app. */
export const checkRelease = (): AppThunk<Promise<Verdict>> => async dispatch => {
  const result = await dispatch(checkForAppUpdate());
  const release = succeeded(result) ? result.payload.data : undefined;
  return checkForNewAppVersion(`${appVersion}.${buildNumber}`, release, platformName);
};

/** An answer that comes after the time limit still counts. */
export function useReleaseCheck(releaseCheck: Promise<Verdict>) {
  const [verdict, setVerdict] = useState<Verdict>('pending');

  useEffect(() => {
    const limit = setTimeout(() => setVerdict('unknown'), TIME_LIMIT);
    void releaseCheck.then(answer => {
      clearTimeout(limit);
      setVerdict(answer);
    });
    return () => clearTimeout(limit);
  }, [releaseCheck]);

  return verdict;
}
