import { NavigationContext } from '@react-navigation/native';
import { use, useRef, useState } from 'react';
import { showError } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';

/** Return the promise of the work that a press starts, and the control takes no other press until it ends. */
export type PressHandler = () => unknown;

export function usePressLock(onPress: PressHandler | undefined) {
  const navigation = use(NavigationContext);
  const [isLocked, setIsLocked] = useState(false);
  // A second press can arrive before the state is drawn.
  const isRunning = useRef(false);

  const press = () => {
    if (isRunning.current) return;
    // A screen that slides away can still be hit, and a second "Cancel" would close the one beneath it too.
    if (navigation?.isFocused() === false) return;
    const work = onPress?.();
    if (!(work instanceof Promise)) return;

    isRunning.current = true;
    setIsLocked(true);
    // Nobody has told the user what went wrong.
    work.catch(() => showError(translate(AppStrings.APP_REQUEST_FAILED)));
    // The promise that `finally` returns stays unhandled, so that the error is reported like any other.
    void work.finally(() => {
      isRunning.current = false;
      setIsLocked(false);
    });
  };

  return { press, isLocked };
}
