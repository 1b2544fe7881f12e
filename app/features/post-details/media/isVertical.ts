/** Whether the network shows such a post upright, as a story. */
export function isVertical(provider: string | null | undefined, kind: string | null | undefined): boolean {
  if (provider === 'instagram') return kind !== 'post';
  if (provider === 'youtube') return kind === 'short';
  if (provider === 'facebook') return kind === 'reel';
  return provider === 'pinterest' || provider === 'tiktok';
}
