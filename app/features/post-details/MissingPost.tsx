import { FailedState, Screen, ScreenLoading } from '@/kit';
import type { useShownPost } from './useShownPost';

/** Shown until the post is loaded. A failure closes the screen, unless another one lies on top: then this shows it. */
export function MissingPost({ ended, reload }: Pick<ReturnType<typeof useShownPost>, 'ended' | 'reload'>) {
  return <Screen>{ended ? <FailedState message={ended.failure} onRetry={reload} /> : <ScreenLoading />}</Screen>;
}
