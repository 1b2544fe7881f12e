import { useEffect, useLayoutEffect, useRef } from 'react';
import { isOffline } from '@/foundation/banners';
import { withinTime } from '@/foundation/utils/withinTime';

type Load = () => unknown;

/** How long the others wait for a load that may bring theirs along. */
const PATIENCE = 1000;

/** What shows that it could not be loaded, the newest last. */
const failedLoads = new Set<{ readonly current: Load | undefined }>();

/** One after the other, the screen in front first. Those that share a load ask for it once. */
async function retryAll() {
  const loads = new Map([...failedLoads].reverse().map(failed => [failed.current, failed]));
  for (const [load, failed] of loads) {
    if (load && failedLoads.has(failed)) await withinTime(PATIENCE, Promise.resolve(load()));
  }
}

isOffline.subscribe(() => {
  if (!isOffline.get()) void retryAll();
});

/** For a failure on screen: loads again by itself when the connection is back. Never give it a change. */
export function useRetryOnline(load: Load | undefined) {
  const newest = useRef(load);
  useLayoutEffect(() => {
    newest.current = load;
  });
  useEffect(() => {
    failedLoads.add(newest);
    return () => void failedLoads.delete(newest);
  }, []);
}
