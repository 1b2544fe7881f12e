import { useState } from 'react';
import { RefreshControl } from 'react-native';
import { isBrowser } from '@/device/platform';
import { useTheme } from '@/foundation/theme';

/** A scroll view's `refreshControl`. Only a pull shows its spinner. The browser has none: offer `ReloadButton` there. */
export function usePullToReload(reload: (() => unknown) | undefined) {
  const colors = useTheme();
  const [isPulled, setIsPulled] = useState(false);
  if (!reload || isBrowser) return undefined;

  const pull = () => {
    setIsPulled(true);
    void Promise.resolve(reload()).finally(() => setIsPulled(false));
  };

  return (
    <RefreshControl
      refreshing={isPulled}
      onRefresh={pull}
      tintColor={colors.primary}
      colors={[colors.primary]}
      progressBackgroundColor={colors.card}
    />
  );
}
