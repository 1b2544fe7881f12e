import { useEffect, useLayoutEffect, useRef, useState } from 'react';

/**
 * The state of a sheet or a pop-up, and the one way to wait until it has closed:
 *
 *     const sheet = useOverlay<Member>();
 *     <Row onPress={() => sheet.open(member)} />
 *     <ActionSheet {...sheet.props}>
 *       <ActionItem onPress={async () => { await sheet.close(); edit(sheet.value); }} />
 *     </ActionSheet>
 */
export function useOverlay<Value = void>() {
  const [isVisible, setIsVisible] = useState(false);
  const [value, setValue] = useState<Value>();
  const isOnScreen = useRef(false);
  const waiting = useRef<(() => void)[]>([]);

  const release = () => waiting.current.splice(0).forEach(resolve => resolve());

  useLayoutEffect(() => {
    if (isVisible) isOnScreen.current = true;
  }, [isVisible]);

  // If the owner unmounts while the overlay closes, `close` still settles, so that what the user chose is done.
  useEffect(() => {
    const waiters = waiting.current;
    return () => {
      isOnScreen.current = false;
      waiters.splice(0).forEach(resolve => resolve());
    };
  }, []);

  const open = (next: Value) => {
    release();
    setValue(() => next);
    setIsVisible(true);
  };

  const hide = () => setIsVisible(false);

  const close = () => {
    hide();
    return new Promise<void>(resolve => (isOnScreen.current ? waiting.current.push(resolve) : resolve()));
  };

  const onHidden = () => {
    // An overlay that can't be drawn closes by itself.
    hide();
    isOnScreen.current = false;
    release();
  };

  return {
    isVisible,
    /** What it was last opened with. */
    value,
    open,
    /** Closes it, for a plain "Cancel". */
    hide,
    /** Closes it, and settles when it is gone. */
    close,
    props: { isVisible, onHide: hide, onHidden },
  };
}
