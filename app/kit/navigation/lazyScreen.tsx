import { createElement, useEffect, useState } from 'react';
import { reportError } from '@/device/crashReports';
import { isBrowser } from '@/device/platform';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenFailure } from './ScreenFailure';
import { ScreenLoading } from './ScreenLoading';
import type { RouteEntry, ScreenComponent } from './types';

type LazyScreen<Props> = ScreenComponent<Props> & { preload: () => void };
type ScreenFile<Props> = () => Promise<Record<string, ScreenComponent<Props>>>;

function onlyExport<Value>(file: Record<string, Value>): Value {
  // Metro's `import()` adds the file itself as its `default`.
  const [only, ...others] = Object.keys(file).filter(name => name !== 'default');
  if (!only || others.length > 0) throw new Error(`A screen's file exports more than its screen: ${others.join(', ')}`);
  return file[only]!;
}

/**
 * A screen whose file loads when it is first shown. The screen is that file's only export, types aside.
 * Not `React.lazy`: that remembers a failure for good, and holds a screen back for 300 ms once its fallback has been drawn.
 */
export function lazyScreen<Props extends object>(importFile: ScreenFile<Props>): LazyScreen<Props> {
  let loaded: ScreenComponent<Props> | undefined;
  const load = async () => (loaded ??= onlyExport(await importFile()));

  function Screen(props: Props) {
    const [state, setState] = useState<{ screen?: ScreenComponent<Props>; failed?: boolean }>({ screen: loaded });
    const isLoading = !state.screen && !state.failed;

    useEffect(() => {
      if (!isLoading) return;
      load().then(
        screen => setState({ screen }),
        (error: unknown) => {
          // A phone has the file at hand: there it is our fault, not the connection's.
          if (!isBrowser) reportError(error);
          setState({ failed: true });
        },
      );
    }, [isLoading]);

    if (state.screen) return <ScreenBoundary>{createElement(state.screen, props)}</ScreenBoundary>;
    return state.failed ? <ScreenFailure onRetry={() => setState({})} /> : <ScreenLoading />;
  }

  // A failure shows when the screen itself asks again.
  return Object.assign(Screen, { preload: () => void load().catch(() => {}) });
}

/** A row of a route table. */
export const lazyRoute = <Props extends object, Params = never>(
  importFile: ScreenFile<Props>,
  title?: RouteEntry['title'],
  more?: Omit<RouteEntry<Props, Params>, 'screen' | 'title'>,
): RouteEntry<Props, Params> => ({ screen: lazyScreen(importFile), title, ...more });
