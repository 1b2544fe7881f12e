import type { PlatformName } from '@/device/types';
import type { Release } from '@/foundation/records';

/** "unknown": the release check failed, or is taking too long. */
export type Verdict = 'pending' | 'unknown' | 'current' | 'outdated' | 'forced';

const numbersOf = (version: string) => version.split('.').map(part => parseInt(part, 10) || 0);

/** Number by number, a missing one counting as 0. */
function isOlder(version: string, other: string) {
  const [own, others] = [numbersOf(version), numbersOf(other)];
  const differences = Array.from(
    { length: Math.max(own.length, others.length) },
    (_, index) => (own[index] ?? 0) - (others[index] ?? 0),
  );
  return (differences.find(difference => difference !== 0) ?? 0) < 0;
}

export function checkForNewAppVersion(running: string, release: Release | undefined, platform: PlatformName): Verdict {
  if (!release?.latest || !release.minimum) return 'unknown';
  const latest = release.latest[platform];
  const minimum = release.minimum[platform];
  if (!minimum) return 'current';
  if (isOlder(running, minimum)) return 'forced';
  return latest && isOlder(running, latest) ? 'outdated' : 'current';
}
