import { FailedState, Screen, ScreenLoading } from '@/kit';
import type { useShownPost } from './useShownPost';

/** Until a post is loaded. A failure closes the screen, so it shows only where another one lay on top at that time. */
export function MissingPost({ ended, reload }: Pick<ReturnType<typeof useShownPost>, 'ended' | 'reload'>) {
  return <Screen>{ended ? <FailedState message={ended.failure} onRetry={reload} /> : <ScreenLoading />}</Screen>;
}
