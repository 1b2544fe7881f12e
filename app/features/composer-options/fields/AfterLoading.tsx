import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { showError } from '@/foundation/banners';
import { sharedStyles } from '@/foundation/theme';
import { FailedState, LoadingShapes } from '@/kit';
import type { LoadedList } from './useLoadedList';

interface Props {
  loaded: LoadedList<unknown>;
  /** The number of accounts whose fields are awaited. */
  count: number;
  /** The fields work without the list: if it fails to load, they show below the failure, and a banner announces it. */
  worksWithout?: boolean;
  children: ReactNode;
}

export function AfterLoading({ loaded: { isLoading, list, error, reload }, count, worksWithout, children }: Props) {
  useEffect(() => {
    if (error && worksWithout) showError(error);
  }, [error, worksWithout]);

  if (isLoading) {
    return (
      <View style={sharedStyles.edgeToEdge}>
        <LoadingShapes count={count} />
      </View>
    );
  }
  return (
    <>
      {!list && <FailedState compact={worksWithout} message={error} onRetry={reload} />}
      {(list || worksWithout) && children}
    </>
  );
}
