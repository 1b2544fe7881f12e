import type { Network } from '@/foundation/records';
import { includesKind, kindTraits } from '@/foundation/tables/networkTraits';

/** Whether the network shows such a post upright, as a story. */
export function isVertical(network: Network | undefined, kind: string | null | undefined): boolean {
  if (network === 'instagram') return kind !== 'post';
  if (network === 'facebook') return kind === 'reel';
  return includesKind(network && kindTraits[network]?.upright, kind);
}
