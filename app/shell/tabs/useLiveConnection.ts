import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { watchConnection } from '@/device/network';
import { actionCableInit, checkActionCableStatus, closeActionCable } from '@/features/notifications';

/** Holds the user's real-time channel open, and opens it again when the network returns. */
export function useLiveConnection() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.users.userProfile?.id);

  useEffect(() => {
    dispatch(actionCableInit());
    return closeActionCable;
  }, [dispatch, userId]);

  useEffect(() => {
    let wasOffline = false;
    return watchConnection(isOnline => {
      if (isOnline && wasOffline && !checkActionCableStatus()) dispatch(actionCableInit());
      wasOffline = !isOnline;
    });
  }, [dispatch]);
}
