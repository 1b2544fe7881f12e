import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { callOffAuthorization } from '@/core/actions/accounts';
import { useAppDispatch } from '@/core/hooks';

/** For a screen from which authorization pages open: none does once it is left. */
export function useCallOffOnLeaving() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return undefined;
    return () => void dispatch(callOffAuthorization());
  }, [isFocused, dispatch]);
}
