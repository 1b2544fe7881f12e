// The browser doesn't load the library at the start, but with the first screen that declares a sheet.
import type { BottomSheetProps } from '@swmansion/react-native-bottom-sheet';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { observable } from '@/foundation/utils/observable';

const library = observable<typeof import('@swmansion/react-native-bottom-sheet') | undefined>(undefined);

async function load() {
  library.set(await import('@swmansion/react-native-bottom-sheet'));
}

export function SheetBody({ onUnavailable, ...props }: BottomSheetProps & { onUnavailable: () => void }) {
  const loaded = useSyncExternalStore(library.subscribe, library.get);
  const giveUp = useEffectEvent(onUnavailable);
  useEffect(() => {
    load().catch(() => giveUp());
  }, []);

  return loaded ? <loaded.BottomSheet {...props} /> : null;
}

export function prepareSheets(): void {
  // A sheet that opens tries again, and tells the user if that fails too.
  load().catch(() => {});
}
