import { createElement, useEffect, useState } from 'react';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenFailure } from './ScreenFailure';
import { ScreenLoading } from './ScreenLoading';
import type { ScreenComponent } from './types';

type LazyScreen<Props> = ScreenComponent<Props> & { preload: () => void };

/**
 * A screen whose file loads when it is first shown. Not `React.lazy`: that remembers a failure for good, and holds a
 * screen back for 300 ms once its fallback has been drawn.
 */
export function lazyScreen<Props extends object>(
  importScreen: () => Promise<ScreenComponent<Props>>,
): LazyScreen<Props> {
  let loaded: ScreenComponent<Props> | undefined;
  const load = async () => (loaded ??= await importScreen());

  function Screen(props: Props) {
    const [state, setState] = useState<{ screen?: ScreenComponent<Props>; failed?: boolean }>({ screen: loaded });
    const isLoading = !state.screen && !state.failed;

    useEffect(() => {
      if (!isLoading) return;
      load().then(
        screen => setState({ screen }),
        () => setState({ failed: true }),
      );
    }, [isLoading]);

    if (state.failed) return <ScreenFailure onRetry={() => setState({})} />;
    if (!state.screen) return <ScreenLoading />;
    return <ScreenBoundary>{createElement(state.screen, props)}</ScreenBoundary>;
  }

  // A failure shows when the screen itself asks again.
  return Object.assign(Screen, { preload: () => void load().catch(() => {}) });
}
