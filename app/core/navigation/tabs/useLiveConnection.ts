import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { watchConnection } from '@/device/network';
import { actionCableInit, checkActionCableStatus, closeActionCable } from '@/features/notifications';
import { hideNetInfo, showNetInfo } from '@/foundation/banners';

/** Holds the user's real-time channel open, and says so while the network is gone. */
export function useLiveConnection() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.users.userProfile?.id);

  useEffect(() => {
    dispatch(actionCableInit());
    return closeActionCable;
  }, [dispatch, userId]);

  useEffect(() => {
    let wasOffline = false;
    const stopWatching = watchConnection(isOnline => {
      if (!isOnline) showNetInfo();
      else if (wasOffline) {
        hideNetInfo();
        if (!checkActionCableStatus()) dispatch(actionCableInit());
      }
      wasOffline = !isOnline;
    });
    return () => {
      stopWatching();
      if (wasOffline) hideNetInfo();
    };
  }, [dispatch]);
}
