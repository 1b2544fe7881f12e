import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { actionCableInit, checkActionCableStatus, closeActionCable } from '@/features/notifications';
import { isOffline } from '@/foundation/banners';

/** Holds the user's real-time channel open, and opens it again when the network returns. */
export function useLiveConnection() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.users.userProfile?.id);

  useEffect(() => {
    dispatch(actionCableInit());
    return closeActionCable;
  }, [dispatch, userId]);

  useEffect(() => {
    const openAgain = () => {
      if (!isOffline.get() && !checkActionCableStatus()) dispatch(actionCableInit());
    };
    return isOffline.subscribe(openAgain);
  }, [dispatch]);
}
