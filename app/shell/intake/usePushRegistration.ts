import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { watchConnection } from '@/device/network';
import { fcmService, setPushNotification, settlePushToken } from '@/features/notifications';

/** Gets push messages for the signed-in user only. A tapped one waits in the store until the main tabs route it. */
export function usePushRegistration() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => Boolean(state.auth.isSignedIn));

  useEffect(() => {
    void fcmService.requestPermission();
    return fcmService.register(
      message => dispatch(setPushNotification(message)),
      () => void dispatch(settlePushToken()),
    );
  }, [dispatch]);

  // At the launch, after each sign-in and sign-out, and when the connection returns.
  useEffect(() => watchConnection(isOnline => isOnline && void dispatch(settlePushToken())), [dispatch, isSignedIn]);
}
