import { useEffect, useLayoutEffect, useRef } from 'react';
import { isOffline } from '@/foundation/banners';
import { withinTime } from '@/foundation/utils/withinTime';

type Load = () => unknown;

/** How long the next load waits for the one before it, which may make it unnecessary. */
const PATIENCE = 1000;

/** A connection that has just come back may still refuse, and a load that was under way as it broke may fail only now. */
const SECOND_TRY = 3000;

/** The loads behind the failures that are on screen, the newest last. */
const failedLoads = new Set<{ readonly current: Load | undefined }>();

/** One after the other, the screen in front first. Those that share a load ask for it once. */
async function retryAll() {
  const loads = new Map([...failedLoads].reverse().map(failed => [failed.current, failed]));
  const underWay: unknown[] = [];
  for (const [load, failed] of loads) {
    if (isOffline.get()) return;
    if (!load || !failedLoads.has(failed)) continue;
    const work = Promise.resolve(load());
    underWay.push(work);
    await withinTime(PATIENCE, work);
  }
  await Promise.all(underWay);
}

isOffline.subscribe(async () => {
  if (isOffline.get()) return;
  await retryAll();
  setTimeout(retryAll, SECOND_TRY);
});

/** For a failed load on screen: repeats it when the connection is back. Never for a request that changes something. */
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
