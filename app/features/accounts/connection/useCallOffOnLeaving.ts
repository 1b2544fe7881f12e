import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { callOffAuthorization } from '@/core/actions/accounts';
import { useAppDispatch } from '@/core/hooks';

/** For a screen that opens authorization pages: once it is left, a page that is still being asked for won't open. */
export function useCallOffOnLeaving() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return undefined;
    return () => void dispatch(callOffAuthorization());
  }, [isFocused, dispatch]);
}
